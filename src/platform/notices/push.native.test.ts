import { launchPush, onPushOpened, type PushData } from './push.native';

type Message = { data: PushData };
let mockTold: (message: Message) => void;
let mockLaunch: Message | null = null;

jest.mock('../settings/firebaseApp', () => ({ hasFirebase: true }));
jest.mock('./noticeChannel', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => undefined,
  getInitialNotification: async () => {
    const launch = mockLaunch;
    mockLaunch = null;
    return launch;
  },
  onNotificationOpenedApp: (_messaging: unknown, listener: typeof mockTold) => {
    mockTold = listener;
  },
}));

/** The SDK reports a tap, and also keeps it as the push that launched the app. */
function tap(id: string) {
  mockLaunch = { data: { id } };
  mockTold(mockLaunch);
}

test('each tap on a push is followed once, whether the app was there already or just starts', async () => {
  const followed: PushData[] = [];
  onPushOpened((data) => followed.push(data));
  tap('1');
  expect(followed).toEqual([]);
  expect(await launchPush()).toEqual({ id: '1' });
  tap('2');
  expect(followed).toEqual([{ id: '2' }]);
  expect(await launchPush()).toBeUndefined();
});
