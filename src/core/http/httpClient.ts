import { needSignIn, sameSessionLater, session } from '../auth/session';
import { ErrorHandler } from '../failures/errorHandler';
import { log } from '../log';
import type { TokenPair } from '../records/session';
import type { QueryParams } from './address';
import { ApiError, errorRecordOf, isRefusal } from './apiError';
import { endUnused, maySendCookies } from './formerSession';
import { type RestReply, type RestRequest, sendRequest } from './sendRequest';
import {
  forgetTokens,
  readSession,
  readTokens,
  replaceTokens,
  type SessionKeys,
  storeSessionCookies,
} from './sessionStore';
import { firstPair, REFRESH_PATH, requestTokens } from './tokenRefresh';

const FORBIDDEN = 403;

/** Paths that work without signing in. */
const PUBLIC =
  /^\/(auth\/(time|login|forgot-password|change-password-by-token)|(directory|writers)\/external)\//;

/** Paths that open a session. */
const SIGN_IN = /^\/(social\/)?auth\/sign(in|up)\//;

type Call = Omit<RestRequest, 'body'> & { body?: object };

/**
 * The one client of the REST API. A call resolves with the reply's body (an empty text when the
 * server sends none) and rejects with an `ApiError`, also when its session has ended meanwhile, so
 * that no reply reaches the next user.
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

  /**
   * Exchanges the refresh token for a new pair. If that is already under way, waits for it and
   * resolves with nothing.
   */
  async handleTokenRefresh(refreshToken: string): Promise<TokenPair | undefined> {
    // The exchange of another token belongs to a former session and does not help this one.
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
    const { reply, keys } = await this.attempt(request, isSameSession);
    const isSignedIn = keys && (keys.access_token || session.user);
    if (!isForbidden(reply) || !isSignedIn) return bodyOf(reply);
    await this.makeSureOfSession(isSameSession);
    return bodyOf((await this.attempt(request, isSameSession)).reply);
  }

  /** Sends the request, but only while the session in which it was made goes on. */
  private async attempt(
    request: RestRequest,
    isSameSession: () => boolean,
  ): Promise<{ reply: RestReply; keys?: SessionKeys }> {
    const isPublic = PUBLIC.test(request.path);
    const keys = await sessionFor(request.path);
    const withCookies = keys !== undefined && (await maySendCookies());
    const isLeft = !isPublic && !isSameSession();
    if (isLeft || isHeldBack(request)) throw new ApiError('sessionOver');
    const reply = await sendRequest(request, keys ?? {}, withCookies);
    if (!isPublic && !isSameSession()) {
      endUnused(reply.body);
      throw new ApiError('sessionOver');
    }
    // A sign-in above open screens has no keys here, and its cookies may be another user's.
    if (reply.ok && keys) await storeSessionCookies(reply.setCookie, isSameSession);
    // A refusal of tokens that were replaced meanwhile says nothing: the request is sent again.
    const isOutdated =
      isForbidden(reply) && keys && (await readSession()).access_token !== keys.access_token;
    return isOutdated ? this.attempt(request, isSameSession) : { reply, keys };
  }

  /**
   * After a 403: renews the tokens. If that is refused, a cookie may still open the session, so the
   * session counts as ended only when the server refuses GET `/auth/user/`, too.
   */
  private async makeSureOfSession(isSameSession: () => boolean) {
    const { refresh_token } = await readTokens();
    if (refresh_token && (await isAccepted(this.handleTokenRefresh(refresh_token)))) return;
    if (!session.user) return;
    const check = this.attempt({ method: 'GET', path: '/auth/user/' }, isSameSession);
    if (await isAccepted(check.then(({ reply }) => bodyOf(reply)))) return;
    if (!session.isInterrupted) {
      session.isInterrupted = true;
      needSignIn();
    }
    throw new ApiError('sessionOver');
  }

  private async refreshTokens(refreshToken: string) {
    const isSameSession = sameSessionLater();
    const keys = await readSession();
    const withCookies = await maySendCookies();
    const send = () => requestTokens(refreshToken, keys, withCookies);
    const reply = await firstPair(send, isSameSession);
    if (reply.ok) await storeSessionCookies(reply.setCookie, isSameSession);
    if (reply.isRefused) await forgetTokens(refreshToken);
    const pair = bodyOf(reply) as Partial<TokenPair>;
    // A reply without both tokens says nothing about the session, so the call may be tried again.
    if (!pair.access_token || !pair.refresh_token) throw new ApiError('unanswered');
    await replaceTokens(refreshToken, pair as TokenPair, isSameSession);
    return pair as TokenPair;
  }
}

/** Whether the server accepts the call; false when it refuses. Rejects when it is unanswered. */
async function isAccepted(call: Promise<unknown>) {
  try {
    await call;
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

/** Whether the user has to sign in again before this can be sent. */
const isHeldBack = ({ path }: Pick<RestRequest, 'path'>) =>
  session.isInterrupted && !PUBLIC.test(path) && !SIGN_IN.test(path);

/**
 * The keys that a request is sent with. A sign-in above open screens gets none, so that those
 * screens cannot act for another user.
 */
async function sessionFor(path: string) {
  if (session.isInterrupted || (session.user && SIGN_IN.test(path))) return undefined;
  return readSession();
}

const isForbidden = ({ status, isRefused }: RestReply) => status === FORBIDDEN && isRefused;

/** The body of a successful reply. Throws an `ApiError` for any other. */
export function bodyOf(reply: RestReply): unknown {
  if (reply.ok) return reply.body;
  const fields = errorRecordOf(reply);
  if (fields.code !== 'ACCOUNT_SUSPENDED') {
    throw new ApiError(reply.isRefused ? 'refused' : 'unanswered', fields);
  }
  ErrorHandler.showSuspendAlert();
  throw new ApiError('suspended', fields);
}

export const HttpClient = new RestClient();
