import { platformName } from '@/platform/device';
import { deviceHeaders } from '@/platform/requestHeaders';
import { connectionError, timeoutError } from './apiError';
import { AppConfig } from '../settings/config';
import { addressOf, type QueryParams } from './address';
import { readSession, storeSessionCookies } from './sessionStore';

const REQUEST_TIMEOUT_MS = 30_000;

export interface RestRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  params?: QueryParams;
  /** JSON text, so that a replay sends the very same body. */
  body?: string;
}

export interface RestReply {
  /** The server accepted the request and its answer could be read. */
  ok: boolean;
  status: number;
  /** A record or list, or the text when it is not JSON. */
  body: unknown;
  /** The token that the request carried. */
  accessToken: string | null;
}

/** One attempt, with the session that is stored now. Rejects when there is no whole reply. */
export async function sendRequest(request: RestRequest): Promise<RestReply> {
  const address = addressOf(AppConfig.API_URL, request.path, request.params);
  const device = await deviceHeaders(AppConfig.REFERER);
  const session = await readSession();
  const timer = new AbortController();
  const timeout = setTimeout(() => timer.abort(), REQUEST_TIMEOUT_MS);
  try {
    const response = await fetch(address, {
      method: request.method,
      credentials: 'include',
      signal: timer.signal,
      headers: {
        Accept: 'application/json, text/plain',
        ...(request.body !== undefined && { 'Content-Type': 'application/json' }),
        'x-secret': AppConfig.secret[platformName],
        ...device,
        ...session.headers,
      },
      body: request.body,
    });
    const type = response.headers.get('content-type') ?? '';
    const body = parse(await response.text(), type);
    if (timer.signal.aborted) throw timeoutError;
    if (response.ok) await storeSessionCookies(response.headers.get('set-cookie'));
    // The page of something that stands between the app and the server.
    const isPage = typeof body === 'string' && body !== '' && type.includes('html');
    const ok = response.ok && !isPage;
    return { ok, status: response.status, body, accessToken: session.accessToken };
  } catch {
    throw timer.signal.aborted ? timeoutError : connectionError;
  } finally {
    clearTimeout(timeout);
  }
}

function parse(text: string, type: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // Android hands over the half that had arrived when the connection broke.
    if (text && type.includes('json')) throw connectionError;
    return text;
  }
}
