import type { TokenPair } from '../records/session';
import { Storage } from '../storage';

const SESSION_COOKIES = /(?:^|,)\s*(csrftoken|sessionid)=([^;,]*)/g;

/** The bearer token when there is one, else the values of the cookie session. */
export async function readSession() {
  const accessToken = await Storage.getData('access_token');
  if (accessToken) return { accessToken, headers: { Authorization: `Bearer ${accessToken}` } };

  const headers: Record<string, string> = {};
  const csrfToken = await Storage.getData('csrftoken');
  const sessionId = await Storage.getData('sessionid');
  if (csrfToken) headers['x-csrftoken'] = csrfToken;
  if (sessionId) headers['x-sessionid'] = sessionId;
  return { accessToken: null, headers };
}

/** Keeps the session's cookies. The header may hold several, joined by commas. */
export async function storeSessionCookies(setCookie: string | null) {
  for (const [, name, value] of (setCookie ?? '').matchAll(SESSION_COOKIES)) {
    if (name && value !== undefined) await Storage.storeData(name, value);
  }
}

export async function readTokens() {
  return {
    refresh_token: await Storage.getData('refresh_token'),
    access_token: await Storage.getData('access_token'),
  };
}

/** Stores the new pair, unless the user signed out or in again while it was on its way. */
export async function replaceTokens(spentRefreshToken: string, pair: TokenPair) {
  if ((await Storage.getData('refresh_token')) !== spentRefreshToken) return;
  await Storage.storeData('access_token', pair.access_token);
  await Storage.storeData('refresh_token', pair.refresh_token);
}

/** Removes the pair that holds the refused token; a newer pair stays. */
export async function forgetTokens(kind: keyof TokenPair, refused: string | null) {
  if (!refused || (await Storage.getData(kind)) !== refused) return;
  await Storage.removeData('access_token');
  await Storage.removeData('refresh_token');
}
