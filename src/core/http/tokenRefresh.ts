import { isIOS } from '../isIOS';
import { AppConfig } from '../settings/config';
import { sendRequest } from './sendRequest';
import type { SessionKeys } from './sessionStore';

export const REFRESH_PATH = '/auth/token-refresh/';

/** Exchanges the refresh token for a new pair. It works only once. */
export function requestTokens(refresh_token: string, keys: SessionKeys) {
  const client_id = isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID;
  const body = JSON.stringify({ refresh_token, client_id });
  return sendRequest({ method: 'POST', path: REFRESH_PATH, body }, keys);
}
