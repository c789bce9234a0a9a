import { isIOS } from '../isIOS';
import { withTimeout } from '../later';
import { AppConfig } from '../settings/config';
import { type RestReply, sendRequest } from './sendRequest';
import type { SessionKeys } from './sessionStore';

export const REFRESH_PATH = '/auth/token-refresh/';

/** How long a renewal may stay without a reply before it is sent again. */
const PATIENCE_MS = 10_000;

/** Exchanges the refresh token for a new pair. Each token works only once. */
export function requestTokens(refresh_token: string, keys: SessionKeys, withCookies?: boolean) {
  const client_id = isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID;
  const body = JSON.stringify({ refresh_token, client_id });
  return sendRequest({ method: 'POST', path: REFRESH_PATH, body }, keys, withCookies);
}

/**
 * Renews the tokens. If no reply arrives in time, the request is sent a second time, because all
 * calls wait for the new pair. Either request may have spent the token, so a refusal counts only
 * when neither brings a pair.
 */
export async function firstPair(send: () => Promise<RestReply>, isWanted: () => boolean) {
  const first = send();
  if ((await withTimeout(PATIENCE_MS, first)) || !isWanted()) return first;
  const second = send();
  const both = [first, second].map((request) => request.catch(() => undefined));
  const earlier = await Promise.race(both);
  if (earlier?.ok) return earlier;
  return (await Promise.all(both)).find((reply) => reply?.ok) ?? second;
}
