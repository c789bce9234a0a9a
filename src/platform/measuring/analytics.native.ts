import * as firebase from '@react-native-firebase/analytics';
import { hasFirebase } from '../settings/firebaseApp';

export type EventParams = Record<string, unknown>;

/** Rejects when the service refuses the event. */
export async function logEvent(name: string, params?: EventParams) {
  if (hasFirebase) firebase.logEvent(firebase.getAnalytics(), name, params);
}

export async function logScreenView(name: string, screenClass = name) {
  await logEvent('screen_view', { screen_name: name, screen_class: screenClass });
}

export async function setUserId(id: string | null) {
  if (hasFirebase) await firebase.setUserId(firebase.getAnalytics(), id);
}

export async function setUserProperty(name: string, value: string | null) {
  if (hasFirebase) await firebase.setUserProperties(firebase.getAnalytics(), { [name]: value });
}

/** The session's id as text, when there is a session. */
export async function sessionId(): Promise<string | undefined> {
  if (!hasFirebase) return undefined;
  const id = await firebase.getSessionId(firebase.getAnalytics());
  return id === null ? undefined : String(id);
}
