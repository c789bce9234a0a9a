export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** A store that can be emptied, but for the keys that `isKept` names. */
export interface PlainStore extends TextStore {
  keys(): Promise<readonly string[]>;
  clear(isKept?: (key: string) => boolean): Promise<void>;
}

/** What opens the session on the server. */
export const SESSION_KEYS = ['access_token', 'refresh_token', 'csrftoken', 'sessionid'] as const;

/** The same keys of a session that has ended on the phone, until the server has ended it too. */
export const FORMER_SESSION = 'former_session';

/** What lies in the protected store. */
export const CREDENTIALS: readonly string[] = [...SESSION_KEYS, FORMER_SESSION];

/** Begins the keys that `src/platform` stores for itself. Signing out leaves them. */
export const SERVICE_PREFIX = 'service:';
