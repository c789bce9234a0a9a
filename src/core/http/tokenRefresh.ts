import { isIOS } from '../isIOS';
import { atMost } from '../later';
import { AppConfig } from '../settings/config';
import { type RestReply, sendRequest } from './sendRequest';
import type { SessionKeys } from './sessionStore';

export const REFRESH_PATH = '/auth/token-refresh/';

/** How long a renewal may stay without an answer before it is sent again. */
const PATIENCE_MS = 10_000;

/** Exchanges the refresh token for a new pair. It works only once. */
export function requestTokens(refresh_token: string, keys: SessionKeys, withCookies?: boolean) {
  const client_id = isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID;
  const body = JSON.stringify({ refresh_token, client_id });
  return sendRequest({ method: 'POST', path: REFRESH_PATH, body }, keys, withCookies);
}

/**
 * All calls wait for the new pair, so when no answer comes, the request is sent a second time. Either may
 * have spent the token: a refusal counts only when none has brought a pair.
 */
export async function firstPair(send: () => Promise<RestReply>, isWanted: () => boolean) {
  const first = send();
  if ((await atMost(PATIENCE_MS, first)) || !isWanted()) return first;
  const second = send();
  const both = [first, second].map((request) => request.catch(() => undefined));
  const earlier = await Promise.race(both);
  if (earlier?.ok) return earlier;
  return (await Promise.all(both)).find((reply) => reply?.ok) ?? second;
}
