import Intercom, { IntercomEvents, Space } from '@intercom/intercom-react-native';
import { getAPNSToken, getMessaging } from '@react-native-firebase/messaging';
import { NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { reportFault } from '../measuring/monitoring';
import { settings } from '../settings/settings';
import type { MessengerUser, MessengerView } from './messengerUser';

export type { MessengerUser, MessengerView } from './messengerUser';

const available = Boolean(settings.INTERCOM_APP_ID);

export async function identifyMessengerUser({ id, email, hash }: MessengerUser) {
  if (!available) return;
  await Intercom.setUserHash(hash);
  await Intercom.loginUserWithUserAttributes({ userId: id, email });
}

/** Lets a visitor write to support. On Android, the SDK refuses a second sign-in. */
export async function enterMessengerAsVisitor() {
  if (available && !(await Intercom.isUserLoggedIn())) await Intercom.loginUnidentifiedUser();
}

export async function signOutFromMessenger() {
  if (available) await Intercom.logout();
}

/** Never rejects, because the buttons that call it do not wait for it. */
export async function openMessenger(view?: MessengerView) {
  if (!available) return;
  try {
    await Intercom.presentSpace(view === 'conversations' ? Space.messages : Space.home);
  } catch (failure) {
    reportFault('Open the messenger', failure as Error);
  }
}

export async function hideMessenger() {
  if (available) await Intercom.hideIntercom();
}

/** Lets the messenger reach its user on this phone with pushes of its own. */
export async function sendMessengerToken(token: string) {
  if (!available) return;
  // On iOS the messenger sends its pushes through Apple, so it needs Apple's token, not Firebase's.
  const own = Platform.OS === 'ios' ? await getAPNSToken(getMessaging()) : token;
  if (own) await Intercom.sendTokenToIntercom(own);
}

export async function messengerUnreadCount() {
  return available ? Intercom.getUnreadConversationCount() : 0;
}

/** Returns a function that stops listening. */
export function onMessengerUnreadCount(listener: (count: number) => void) {
  if (!available) return () => {};
  const stopEvents = Intercom.bootstrapEventListeners();
  const subscription = new NativeEventEmitter(NativeModules.IntercomEventEmitter).addListener(
    IntercomEvents.IntercomUnreadCountDidChange,
    ({ count }: { count: number }) => listener(count),
  );
  return () => {
    subscription.remove();
    stopEvents();
  };
}
