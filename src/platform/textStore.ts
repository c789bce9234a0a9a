export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

/** The session's keys; they live in the protected store. */
export const CREDENTIALS = ['access_token', 'refresh_token', 'csrftoken', 'sessionid'];

/** Keys of the platform floor itself; signing out leaves them. */
export const SERVICE_PREFIX = 'service:';
