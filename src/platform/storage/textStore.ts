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

/** The keys of the tokens and cookies of the session. */
export const SESSION_KEYS = ['access_token', 'refresh_token', 'csrftoken', 'sessionid'] as const;

/** The key of the tokens and cookies of a session that only the phone has ended so far. */
export const FORMER_SESSION = 'former_session';

/** What lies in the protected store. */
export const CREDENTIALS: readonly string[] = [...SESSION_KEYS, FORMER_SESSION];

/**
 * The prefix of the keys that `src/platform` stores for itself. They stay when the user signs out.
 */
export const SERVICE_PREFIX = 'service:';
