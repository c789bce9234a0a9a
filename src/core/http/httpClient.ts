import { needSignIn, sameSessionLater, session } from '../auth/session';
import { ErrorHandler } from '../failures/errorHandler';
import { log } from '../log';
import type { TokenPair } from '../records/session';
import type { QueryParams } from './address';
import { ApiError, type ErrorRecord, isSessionOver } from './apiError';
import { endFormerSession, endUnused } from './formerSession';
import { type RestReply, type RestRequest, sendRequest } from './sendRequest';
import {
  forgetTokens,
  readSession,
  readTokens,
  replaceTokens,
  storeSessionCookies,
} from './sessionStore';
import { REFRESH_PATH, requestTokens } from './tokenRefresh';

const FORBIDDEN = 403;
/** Statuses that say that a refresh token is not valid. After others it can be tried again. */
const REFRESH_REFUSALS = [400, 401, FORBIDDEN];

/** Paths that work without signing in. */
const PUBLIC =
  /^\/(auth\/(time|login|forgot-password|change-password-by-token)|(directory|writers)\/external)\//;

/** Paths that open a session. */
const SIGN_IN = /^\/(social\/)?auth\/sign(in|up)\//;

type Call = Omit<RestRequest, 'body'> & { body?: object };

/**
 * The one client of the REST API. A call resolves with the reply's body (an empty text when the
 * server sends none) and rejects with an `ApiError`.
 */
class RestClient {
  readonly refreshUrl = REFRESH_PATH;
  private refreshing?: { token: string; pair: Promise<TokenPair> };

  get refreshingIsPending() {
    return this.refreshing !== undefined;
  }

  get<Reply>(path: string, params?: QueryParams) {
    return this.call<Reply>({ method: 'GET', path, params });
  }

  post<Reply>(path: string, body?: object) {
    return this.call<Reply>({ method: 'POST', path, body });
  }

  put<Reply>(path: string, body?: object) {
    return this.call<Reply>({ method: 'PUT', path, body });
  }

  patch<Reply>(path: string, body?: object) {
    return this.call<Reply>({ method: 'PATCH', path, body });
  }

  delete<Reply>(path: string) {
    return this.call<Reply>({ method: 'DELETE', path });
  }

  /** Exchanges the refresh token for a new pair. Resolves with nothing if it joined another call. */
  async handleTokenRefresh(refreshToken: string): Promise<TokenPair | undefined> {
    // A renewal that the former user began does not help this session.
    if (this.refreshing?.token === refreshToken) {
      await this.refreshing.pair;
      return undefined;
    }
    const refreshing = { token: refreshToken, pair: this.refreshTokens(refreshToken) };
    this.refreshing = refreshing;
    try {
      return await refreshing.pair;
    } finally {
      if (this.refreshing === refreshing) this.refreshing = undefined;
    }
  }

  private async call<Reply>({ body, ...request }: Call) {
    const isSameSession = sameSessionLater();
    const isWanted = () => PUBLIC.test(request.path) || isSameSession();
    if (isHeldBack(request)) {
      needSignIn();
      throw new ApiError('sessionOver');
    }
    try {
      const text = body && JSON.stringify(body);
      const reply = await this.send({ ...request, body: text }, isSameSession);
      if (isWanted()) return reply as Reply;
    } catch (failure) {
      // The query is left out: it may hold tokens from mailed links and payment pages.
      const path = request.path.split('?', 1)[0];
      log('Error response', failure instanceof ApiError ? path : failure);
      if (isWanted()) throw failure;
    }
    throw new ApiError('sessionOver');
  }

  private async send(request: RestRequest, isSameSession: () => boolean): Promise<unknown> {
    const first = await this.attempt(request, isSameSession);
    const { keys } = first;
    // A call that was sent without tokens says nothing about the session.
    if (!isForbidden(first.reply) || !keys) return bodyOf(first.reply);

    // The session may have run out, or this call alone is forbidden: a renewed session tells.
    const isRenewed = await this.renewSession(keys.access_token);
    // Without new tokens, a cookie may still open the session.
    const mayHelp = isRenewed || keys.access_token !== undefined;
    const { reply } = mayHelp ? await this.attempt(request, isSameSession) : first;
    if (isRenewed || !session.user || !isForbidden(reply)) return bodyOf(reply);
    if (!session.isInterrupted) {
      session.isInterrupted = true;
      needSignIn();
    }
    throw new ApiError('sessionOver');
  }

  /** Sends the request, but only while the session in which it was made goes on. */
  private async attempt(request: RestRequest, isSameSession: () => boolean) {
    const isPublic = PUBLIC.test(request.path);
    const keys = await sessionFor(request.path);
    const isLeft = !isPublic && !isSameSession();
    if (isLeft || isHeldBack(request)) throw new ApiError('sessionOver');
    const reply = await sendRequest(request, keys ?? {}, keys !== undefined);
    if (!isPublic && !isSameSession()) {
      endUnused(reply.body);
      throw new ApiError('sessionOver');
    }
    // The cookies of whoever signs in over open pages are not those of the pages' user.
    if (reply.ok && keys) await storeSessionCookies(reply.setCookie, isSameSession);
    return { reply, keys };
  }

  /** Whether the session has new tokens. Without them, a cookie may still open it. */
  private async renewSession(refusedToken?: string) {
    const stored = await readTokens();
    if (!stored.refresh_token) return false;
    if (stored.access_token && stored.access_token !== refusedToken) return true;
    try {
      await this.handleTokenRefresh(stored.refresh_token);
      return true;
    } catch (failure) {
      if (!isSessionOver(failure)) throw failure;
      return false;
    }
  }

  private async refreshTokens(refreshToken: string) {
    const isSameSession = sameSessionLater();
    const reply = await requestTokens(refreshToken, await readSession());
    if (reply.ok) await storeSessionCookies(reply.setCookie, isSameSession);
    if (reply.isRefused && REFRESH_REFUSALS.includes(reply.status)) {
      await forgetTokens('refresh_token', refreshToken);
      throw new ApiError('sessionOver');
    }
    const pair = reply.body as Partial<TokenPair>;
    // The renewal failed, which says nothing about the call or the session.
    if (!reply.ok || !pair.access_token || !pair.refresh_token) throw new ApiError('unanswered');
    if (!(await replaceTokens(refreshToken, pair as TokenPair))) endUnused(pair);
    return pair as TokenPair;
  }
}

/** Whether the user has to sign in again before this can be sent. */
const isHeldBack = ({ path }: Pick<RestRequest, 'path'>) =>
  session.isInterrupted && !PUBLIC.test(path) && !SIGN_IN.test(path);

/**
 * What opens the session for a request. While nobody is signed in, a cookie may still open the
 * former user's session: until the server has ended it, public paths are read without cookies and
 * all other calls fail.
 */
async function sessionFor(path: string) {
  // Open pages must not act for whoever signs in over them.
  if (session.isInterrupted || (session.user && SIGN_IN.test(path))) return undefined;
  try {
    if (!session.user) await endFormerSession();
  } catch (failure) {
    if (PUBLIC.test(path)) return undefined;
    throw failure;
  }
  return readSession();
}

const isForbidden = ({ status, isRefused }: RestReply) => status === FORBIDDEN && isRefused;

/** The body of a successful reply; any other is thrown. */
export function bodyOf({ ok, isRefused, body }: RestReply): unknown {
  if (ok) return body;
  const fields: ErrorRecord = typeof body === 'object' && body ? body : {};
  if (fields.code !== 'ACCOUNT_SUSPENDED') {
    throw new ApiError(isRefused ? 'refused' : 'unanswered', fields);
  }
  ErrorHandler.showSuspendAlert();
  throw new ApiError('suspended', fields);
}

export const HttpClient = new RestClient();
