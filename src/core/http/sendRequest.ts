import { platformName } from '@/platform/device/device';
import { deviceHeaders } from '@/platform/web/requestHeaders';
import { AppConfig } from '../settings/config';
import { addressOf, type QueryParams } from './address';
import { connectionError, timeoutError } from './apiError';
import type { SessionKeys } from './sessionStore';

const REQUEST_TIMEOUT_MS = 30_000;
const NO_CONTENT = 204;
const TOO_MANY_REQUESTS = 429;

export interface RestRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  params?: QueryParams;
  /** JSON text, so that a replay sends the very same body. */
  body?: string;
}

export interface RestReply {
  /** The server accepted the request and its reply could be read. */
  ok: boolean;
  status: number;
  /**
   * The server refused the request. A firewall's page, an overload or a server error is no refusal.
   */
  isRefused: boolean;
  /** A record or list, or the text when it is not JSON. */
  body: unknown;
  /** Empty in a browser, which keeps cookies to itself. */
  setCookie: string;
}

function headersOf({ access_token, csrftoken, sessionid }: SessionKeys): Record<string, string> {
  if (access_token) return { Authorization: `Bearer ${access_token}` };
  return {
    ...(csrftoken && { 'x-csrftoken': csrftoken }),
    ...(sessionid && { 'x-sessionid': sessionid }),
  };
}

/**
 * Sends a request once. Without cookies it neither uses nor changes the session that the phone's
 * cookies open. Rejects when there is no whole reply.
 */
export async function sendRequest(
  request: RestRequest,
  keys: SessionKeys,
  withCookies = true,
): Promise<RestReply> {
  const address = addressOf(AppConfig.API_URL, request.path, request.params);
  const device = await deviceHeaders(AppConfig.REFERER);
  const timer = new AbortController();
  const timeout = setTimeout(() => timer.abort(), REQUEST_TIMEOUT_MS);
  const options: RequestInit = {
    method: request.method,
    credentials: withCookies ? 'include' : 'omit',
    // Otherwise a browser lets equal requests wait for each other, which no phone does.
    cache: 'no-store',
    signal: timer.signal,
    headers: {
      Accept: 'application/json, text/plain',
      ...(request.body !== undefined && { 'Content-Type': 'application/json' }),
      'x-secret': AppConfig.secret[platformName],
      ...device,
      ...headersOf(keys),
    },
    body: request.body,
  };
  const read = async () => {
    const response = await fetch(address, options);
    return { response, text: await response.text() };
  };
  const { response, text } = await read()
    .catch((failure: unknown) => {
      // On Android, the request may time out by itself a little earlier.
      const isTimeout = timer.signal.aborted || /timeout/i.test(String(failure));
      throw isTimeout ? timeoutError : connectionError;
    })
    .finally(() => clearTimeout(timeout));

  const { ok, status, headers } = response;
  const type = headers.get('content-type') ?? '';
  const isEmpty = status === NO_CONTENT || headers.get('content-length') === '0';
  const body = isEmpty ? '' : parse(text, type);
  // A firewall or a public network answers with a page of its own.
  const isPage = typeof body === 'string' && body !== '' && type.includes('html');
  const isRefused =
    status >= 400 && status < 500 && status !== TOO_MANY_REQUESTS && type.includes('json');
  const setCookie = headers.get('set-cookie') ?? '';
  return { ok: ok && !isPage, status, isRefused, body, setCookie };
}

function parse(text: string, type: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // When the connection breaks, Android hands over the part that has arrived, even if that is nothing.
    if (type.includes('json')) throw connectionError;
    return text;
  }
}
