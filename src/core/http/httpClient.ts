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
import { endFormerSession, endUnwanted } from './formerSession';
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
/** With these the server refuses a refresh token; any other failure may pass. */
const REFRESH_REFUSALS = [400, 401, FORBIDDEN];

/** What everybody may read. */
const PUBLIC = /^\/(auth\/time|directory\/external|writers\/external)\//;

type Call = Omit<RestRequest, 'body'> & { body?: object };

/**
 * The one client of the REST API. A call resolves with the reply's body (an empty text when the
 * server sends none) and rejects with an `ApiError`.
 */
class RestClient {
  readonly refreshUrl = REFRESH_PATH;
  /** A call was refused, and so was a new session for it. Tells when the call was made. */
  readonly sessionRefused = new Subject<number>();
  /** The server has refused to go on with the session; only the user can tell what comes next. */
  isSessionOver = false;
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

  // A change that a suspended account is refused rejects, so that no caller takes it for done.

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
    // One that the former user has left behind is none of this session's business.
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
      // A query may hold what a payment page or a mailed link said.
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
      if (isSessionOver(failure) && session.user && isSameSession()) {
        this.isSessionOver = true;
        this.sessionRefused.next(begun);
      }
      throw failure;
    }
  }

  /** Sends the request in the session in which it was asked for, and never in another one. */
  private async attempt(request: RestRequest, isSameSession: () => boolean) {
    const isPublic = PUBLIC.test(request.path);
    const keys = await sessionFor(isPublic);
    if (!isPublic && !isSameSession()) throw formerSession;
    const reply = await sendRequest(request, keys ?? {}, keys !== undefined);
    if (!isPublic && !isSameSession()) {
      endUnwanted(reply.body);
      throw formerSession;
    }
    if (reply.ok) await storeSessionCookies(reply.setCookie, isSameSession);
    if (reply.ok && !isPublic) this.isSessionOver = false;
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

    // No refusal of the renewal says anything about what the call was for.
    const pair = bodyOf(reply, isRefused ? markSessionEnd : unanswered) as Partial<TokenPair>;
    if (!pair.access_token || !pair.refresh_token) throw {} satisfies ApiError;
    if (!(await replaceTokens(refreshToken, pair as TokenPair))) endUnwanted(pair);
    return pair as TokenPair;
  }
}

/**
 * Whoever signs in must not find the former user's session, which a cookie may still open. Until
 * it is ended, what everybody may read is read in nobody's name.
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

/** The server does not know the session; it refuses nothing else with this status. */
const isForbidden = ({ status, isRefused }: RestReply) => status === FORBIDDEN && isRefused;

/** The account is suspended, but its session goes on. */
const isSuspension = (body: unknown) => asApiError(body).code === 'ACCOUNT_SUSPENDED';

const unanswered = (body: object) => body;

/** The body of a good reply. That of a refused call is thrown with a mark that tells what it means. */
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
