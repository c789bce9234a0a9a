import { sameSessionLater, session } from '../auth/session';
import { ErrorHandler } from '../failures/errorHandler';
import { Subject } from '../live/subject';
import { log } from '../log';
import type { TokenPair } from '../records/session';
import type { QueryParams } from './address';
import {
  type ApiError,
  asApiError,
  formerSession,
  isProgramError,
  isSessionOver,
  markRefusal,
  markSessionEnd,
  suspendedAccount,
  unauthorized,
} from './apiError';
import { endFormerSession, endLateSession } from './formerSession';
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

/** Paths that can be read without signing in. */
const PUBLIC = /^\/(auth\/time|directory\/external|writers\/external)\//;

type Call = Omit<RestRequest, 'body'> & { body?: object };

/**
 * The one client of the REST API. A call resolves with the reply's body (an empty text when the
 * server sends none) and rejects with an `ApiError`.
 */
class RestClient {
  readonly refreshUrl = REFRESH_PATH;
  /** Tells when a call was made that the server refused because the session is over. */
  readonly sessionRefused = new Subject<number>();
  private refreshing?: { token: string; pair: Promise<TokenPair> };

  get refreshingIsPending() {
    return this.refreshing !== undefined;
  }

  /** Resolves with nothing when the account is suspended; the user has been told then. */
  async get<Reply>(path: string, params?: QueryParams): Promise<Reply | undefined> {
    try {
      return await this.call<Reply>({ method: 'GET', path, params });
    } catch (failure) {
      if (failure === suspendedAccount) return undefined;
      throw failure;
    }
  }

  // For a suspended account these reject, so that no caller takes the change for done.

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
    try {
      const text = body && JSON.stringify(body);
      const reply = await this.send({ ...request, body: text }, isSameSession);
      if (isWanted()) return reply as Reply;
    } catch (failure) {
      const isFault = isProgramError(failure);
      // The query is left out: it may hold tokens from mailed links and payment pages.
      log('Error response', isFault ? failure : request.path.split('?', 1)[0]);
      if (isWanted()) throw isFault ? {} : failure;
    }
    throw formerSession;
  }

  private async send(request: RestRequest, isSameSession: () => boolean): Promise<unknown> {
    const begun = Date.now();
    const { reply, accessToken } = await this.attempt(request, isSameSession);
    if (!isForbidden(reply)) return bodyOf(reply);

    try {
      await this.renewSession(accessToken);
      const replay = await this.attempt(request, isSameSession);
      if (isForbidden(replay.reply) && !isSuspension(replay.reply.body)) {
        await forgetTokens('access_token', replay.accessToken);
      }
      return bodyOf(replay.reply);
    } catch (failure) {
      if (isSessionOver(failure) && session.user && isSameSession())
        this.sessionRefused.next(begun);
      throw failure;
    }
  }

  /** Sends the request, but only while the session in which it was made goes on. */
  private async attempt(request: RestRequest, isSameSession: () => boolean) {
    const isPublic = PUBLIC.test(request.path);
    const keys = await sessionFor(isPublic);
    if (!isPublic && !isSameSession()) throw formerSession;
    const reply = await sendRequest(request, keys ?? {}, keys !== undefined);
    if (!isPublic && !isSameSession()) {
      endLateSession(reply.body);
      throw formerSession;
    }
    if (reply.ok) await storeSessionCookies(reply.setCookie, isSameSession);
    return { reply, accessToken: keys?.access_token };
  }

  private async renewSession(refusedToken?: string) {
    const stored = await readTokens();
    if (!stored.refresh_token) throw unauthorized;
    const renewedMeanwhile = stored.access_token && stored.access_token !== refusedToken;
    if (!renewedMeanwhile) await this.handleTokenRefresh(stored.refresh_token);
  }

  private async refreshTokens(refreshToken: string) {
    const isSameSession = sameSessionLater();
    const reply = await requestTokens(refreshToken, await readSession());
    if (reply.ok) await storeSessionCookies(reply.setCookie, isSameSession);
    const isRefused = reply.isRefused && REFRESH_REFUSALS.includes(reply.status);
    if (isRefused) await forgetTokens('refresh_token', refreshToken);

    // A refused renewal must not look like a refusal of the call itself.
    const pair = bodyOf(reply, isRefused ? markSessionEnd : unanswered) as Partial<TokenPair>;
    if (!pair.access_token || !pair.refresh_token) throw {} satisfies ApiError;
    if (!(await replaceTokens(refreshToken, pair as TokenPair))) endLateSession(pair);
    return pair as TokenPair;
  }
}

/**
 * What opens the session for a request. While nobody is signed in, a cookie may still open the
 * former user's session: until the server has ended it, public paths are read without cookies and
 * all other calls fail.
 */
async function sessionFor(isPublic: boolean) {
  // Open pages must not act for whoever signs in over them.
  if (session.isInterrupted) return undefined;
  try {
    if (!session.user) await endFormerSession();
  } catch (failure) {
    if (isPublic) return undefined;
    throw failure;
  }
  return readSession();
}

/** The server does not know the session. It uses this status for nothing else. */
const isForbidden = ({ status, isRefused }: RestReply) => status === FORBIDDEN && isRefused;

/** The account is suspended. Its session goes on. */
const isSuspension = (body: unknown) => asApiError(body).code === 'ACCOUNT_SUSPENDED';

const unanswered = (body: object) => body;

/** The body of a successful reply. An error body is thrown, marked with what it means. */
function bodyOf(
  reply: RestReply,
  mark = isForbidden(reply) ? markSessionEnd : markRefusal,
): unknown {
  const { ok, isRefused, body } = reply;
  if (ok) return body;
  if (isSuspension(body)) {
    ErrorHandler.showSuspendAlert();
    throw suspendedAccount;
  }
  const failure = body || {};
  throw isRefused && typeof failure === 'object' ? mark(failure) : failure;
}

export const HttpClient = new RestClient();
