import { isIOS } from '../isIOS';
import { AppConfig } from '../settings/config';
import { sendRequest } from './sendRequest';
import type { SessionKeys } from './sessionStore';

export const REFRESH_PATH = '/auth/token-refresh/';

/** Asks for a new pair of tokens; the refresh token is spent then. */
export function requestTokens(refresh_token: string, keys: SessionKeys) {
  const client_id = isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID;
  const body = JSON.stringify({ refresh_token, client_id });
  return sendRequest({ method: 'POST', path: REFRESH_PATH, body }, keys);
}
