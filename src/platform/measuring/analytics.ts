export type EventParams = Record<string, unknown>;

// The analytics service counts phones only: a browser sends it nothing.

/** Resolves when the service has taken the event. */
export async function logEvent(_name: string, _params?: EventParams) {}

export async function logScreenView(_name: string, _screenClass = _name) {}

export async function setUserId(_id: string | null) {}

export async function setUserProperty(_name: string, _value: string | null) {}

/** The session's id as text, when there is a session. */
export async function sessionId(): Promise<string | undefined> {
  return undefined;
}
