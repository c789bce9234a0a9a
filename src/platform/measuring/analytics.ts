import { serviceCalls } from './serviceCalls';

export type EventParams = Record<string, unknown>;

/** On phones it rejects when the service refuses the event; here no event is refused. */
export async function logEvent(name: string, params?: EventParams) {
  serviceCalls.push(['analytics', name, params]);
}

export async function logScreenView(name: string, screenClass = name) {
  await logEvent('screen_view', { screen_name: name, screen_class: screenClass });
}

export async function setUserId(id: string | null) {
  serviceCalls.push(['analytics', 'user id', id]);
}

export async function setUserProperty(name: string, value: string | null) {
  serviceCalls.push(['analytics', `user ${name}`, value]);
}

/** The session's id as text, when there is a session. */
export async function sessionId(): Promise<string | undefined> {
  return undefined;
}
