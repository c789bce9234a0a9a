import { plainStore } from '../storage/storage';
import { SERVICE_PREFIX } from '../storage/textStore';
import { onOutside } from '../web/outside';

/** The data of a push message: all values are texts. */
export type PushData = Record<string, string>;

const TOKEN = `${SERVICE_PREFIX}push_token`;
const LAUNCH_MESSAGE = `${SERVICE_PREFIX}launch_push`;

/** Asks the user; true when the app may notify. */
export async function requestPushPermission() {
  if (typeof Notification === 'undefined') return false;
  return (await Notification.requestPermission()) === 'granted';
}

/** A browser gets no pushes of this service; its token only stands for this browser. */
export async function pushToken(): Promise<string | undefined> {
  const stored = await plainStore.get(TOKEN);
  if (stored) return stored;
  const token = `browser-${crypto.randomUUID()}`;
  await plainStore.set(TOKEN, token);
  return token;
}

/** Returns a function that stops listening. */
export function onPushToken(_listener: (token: string) => void) {
  return () => {};
}

/**
 * Calls `listener` when a tap on a push brings the app back from the background. Returns a function
 * that stops it.
 */
export function onPushOpened(listener: (data: PushData) => void) {
  return onOutside('push', listener);
}

/** The data of the push whose tap launched the app; a test leaves it in the session storage. */
export async function launchPush(): Promise<PushData | undefined> {
  const message = globalThis.sessionStorage?.getItem(LAUNCH_MESSAGE);
  if (!message) return undefined;
  sessionStorage.removeItem(LAUNCH_MESSAGE);
  return JSON.parse(message) as PushData;
}
