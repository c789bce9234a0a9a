import {
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  onTokenRefresh,
} from '@react-native-firebase/messaging';
import {
  addPushTokenListener,
  IosAuthorizationStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { hasFirebase } from '../settings/firebaseApp';
import { openChannel } from './noticeChannel';

/** The data of a push message: all values are texts. */
export type PushData = Record<string, string>;

/** Asks the user; true when the app may notify. */
export async function requestPushPermission() {
  await openChannel();
  const { granted, ios } = await requestPermissionsAsync();
  return granted || ios?.status === IosAuthorizationStatus.PROVISIONAL;
}

/** Nothing when the build knows no push service. */
export async function pushToken(): Promise<string | undefined> {
  return hasFirebase ? getToken(getMessaging()) : undefined;
}

/** Returns a function that stops listening. */
export function onPushToken(listener: (token: string) => void) {
  if (!hasFirebase) return () => {};
  const stop = onTokenRefresh(getMessaging(), listener);
  if (Platform.OS !== 'android') return stop;
  // Android reports a new token to one SDK only. With the messenger built in, that is Expo's.
  const subscription = addPushTokenListener(({ data }) => listener(data));
  return () => {
    stop();
    subscription.remove();
  };
}

/** Until `launchPush` is called, a reported tap is the one that launched the app. */
let hasAskedLaunch = false;

/**
 * Calls `listener` when a tap on a push brings the app back from the background. Returns a function
 * that stops it.
 */
export function onPushOpened(listener: (data: PushData) => void) {
  if (!hasFirebase) return () => {};
  hasAskedLaunch = false;
  return onNotificationOpenedApp(getMessaging(), ({ data }) => {
    if (!hasAskedLaunch) return;
    // Asked once, so that the SDK does not return this push later as the one that launched the app.
    void getInitialNotification(getMessaging());
    if (data) listener(data as PushData);
  });
}

/** The data of the push whose tap launched the app. */
export async function launchPush(): Promise<PushData | undefined> {
  if (!hasFirebase) return undefined;
  const message = await getInitialNotification(getMessaging());
  hasAskedLaunch = true;
  return message?.data as PushData | undefined;
}
