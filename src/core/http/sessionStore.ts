import { SESSION_KEYS } from '@/platform/storage/textStore';
import { sameSessionLater, session } from '../auth/session';
import type { TokenPair } from '../records/session';
import { Storage } from '../storage';
import { ApiError } from './apiError';

/** What opens a session on the server: the tokens, or the values of its cookies. */
export type SessionKeys = Partial<Record<(typeof SESSION_KEYS)[number], string>>;

const SESSION_COOKIES = /(?:^|,)\s*(csrftoken|sessionid)=([^;,]*)/g;

let last: Promise<unknown> = Promise.resolve();

/** Runs one reading or change of the keys at a time, so that none sees half of another. */
export function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work);
  last = result.catch(() => undefined);
  return result;
}

async function read(key: keyof SessionKeys) {
  const value = await Storage.getData(key);
  // A locked keychain does not mean that there is no session.
  if (value === undefined && session.user) throw new ApiError('unanswered');
  return value || undefined;
}

/** Whether the phone holds anything that opens a session. */
export const hasSessionKeys = () =>
  inTurn(async () => (await Promise.all(SESSION_KEYS.map(Storage.getData))).some(Boolean));

/** The bearer token when there is one, else the values of the cookie session. */
export const readSession = () =>
  inTurn<SessionKeys>(async () => {
    const access_token = await read('access_token');
    if (access_token) return { access_token };
    return { csrftoken: await read('csrftoken'), sessionid: await read('sessionid') };
  });

export const readTokens = () =>
  inTurn(async () => ({
    access_token: await read('access_token'),
    refresh_token: await read('refresh_token'),
  }));

/** Keeps the session's cookies. The header may hold several, joined by commas. */
export const storeSessionCookies = (setCookie: string, isSameSession: () => boolean) =>
  inTurn(async () => {
    for (const [, name, value] of setCookie.matchAll(SESSION_COOKIES)) {
      if (name && value !== undefined && isSameSession()) await Storage.storeData(name, value);
    }
  });

/**
 * Stores the refresh token first: the former one is already spent, and the app may be closed
 * between the two steps.
 */
async function storePair(pair: TokenPair) {
  await Storage.storeData('refresh_token', pair.refresh_token);
  await Storage.storeData('access_token', pair.access_token);
}

/** Stores the tokens of a new session, unless the user has left it already. */
export function storeTokens(pair: TokenPair) {
  const isSameSession = sameSessionLater();
  return inTurn(async () => {
    if (isSameSession()) await storePair(pair);
  });
}

/** Stores the new pair, unless the user signed out or in again while it was on its way. */
export const replaceTokens = (spent: string, pair: TokenPair, isSameSession: () => boolean) =>
  inTurn(async () => {
    const stored = await Storage.getData('refresh_token');
    // When the store cannot be read (`undefined`), it still holds the spent token.
    if (isSameSession() && (stored === spent || stored === undefined)) await storePair(pair);
  });

/** Removes the pair whose refresh token was refused; a newer pair stays. */
export const forgetTokens = (refused: string) =>
  inTurn(async () => {
    if ((await Storage.getData('refresh_token')) !== refused) return;
    await Storage.removeData('access_token');
    await Storage.removeData('refresh_token');
  });
