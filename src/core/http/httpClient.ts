import {
  type ApiError,
  asApiError,
  isProgramError,
  isRefusal,
  refusal,
  suspendedAccount,
  unauthorized,
} from './apiError';
import { sameSessionLater } from '../auth/session';
import { AppConfig } from '../settings/config';
import { ErrorHandler } from '../failures/errorHandler';
import type { QueryParams } from './address';
import { type RestReply, type RestRequest, sendRequest } from './sendRequest';
import { forgetTokens, readTokens, replaceTokens } from './sessionStore';
import { isIOS } from '../isIOS';
import type { TokenPair } from '../records/session';
import { Subject } from '../live/stream';

const FORBIDDEN = 403;
const TOO_MANY_REQUESTS = 429;
/** With these the server refuses a refresh token; any other failure may pass. */
const REFRESH_REFUSALS = [400, 401, FORBIDDEN];

type Call = Omit<RestRequest, 'body'> & { body?: object };

/**
 * The one client of the REST API. A call resolves with the reply's body (an empty text when the
 * server sends none) and rejects with an `ApiError`.
 */
class RestClient {
  readonly refreshUrl = '/auth/token-refresh/';
  /** A call was refused, and so was a new session for it. */
  readonly sessionRefused = new Subject<void>();
  private refreshing?: Promise<TokenPair>;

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
    if (this.refreshing) {
      await this.refreshing;
      return undefined;
    }
    this.refreshing = this.refreshTokens(refreshToken);
    try {
      return await this.refreshing;
    } finally {
      this.refreshing = undefined;
    }
  }

  private async call<Reply>({ body, ...request }: Call) {
    try {
      return (await this.send({ ...request, body: body && JSON.stringify(body) })) as Reply;
    } catch (failure) {
      // A query may hold what a payment page or a mailed link said.
      console.log('Error response', request.path.split('?', 1)[0]);
      throw isProgramError(failure) ? {} : failure;
    }
  }

  private async send(request: RestRequest): Promise<unknown> {
    const isSameSession = sameSessionLater();
    const reply = await sendRequest(request);
    if (reply.status !== FORBIDDEN) return bodyOf(reply);

    try {
      await this.renewSession(reply.accessToken);
    } catch (failure) {
      if (isRefusal(failure)) this.sessionRefused.next();
      throw failure;
    }
    // The next user must not repeat what the former one asked for.
    if (!isSameSession()) throw unauthorized;
    const replay = await sendRequest(request);
    if (replay.status === FORBIDDEN && !isSuspension(replay.body)) {
      await forgetTokens('access_token', replay.accessToken);
    }
    return bodyOf(replay);
  }

  private async renewSession(refusedToken: string | null) {
    const stored = await readTokens();
    if (!stored.refresh_token) throw unauthorized;
    const renewedMeanwhile = stored.access_token && stored.access_token !== refusedToken;
    if (!renewedMeanwhile) await this.handleTokenRefresh(stored.refresh_token);
  }

  private async refreshTokens(refreshToken: string) {
    const client_id = isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID;
    const body = JSON.stringify({ refresh_token: refreshToken, client_id });
    const reply = await sendRequest({ method: 'POST', path: this.refreshUrl, body });
    if (REFRESH_REFUSALS.includes(reply.status)) await forgetTokens('refresh_token', refreshToken);

    const pair = bodyOf(reply) as Partial<TokenPair>;
    if (!pair.access_token || !pair.refresh_token) throw {} satisfies ApiError;
    await replaceTokens(refreshToken, pair as TokenPair);
    return pair as TokenPair;
  }
}

/** The account is suspended, but its session goes on. */
const isSuspension = (body: unknown) => asApiError(body).code === 'ACCOUNT_SUSPENDED';

/** The body of a good reply; a refusal is thrown. */
function bodyOf({ ok, status, body }: RestReply): unknown {
  if (ok) return body;
  if (isSuspension(body)) {
    ErrorHandler.showSuspendAlert();
    throw suspendedAccount;
  }
  const failure = body || {};
  const isRefused = status >= 400 && status < 500 && status !== TOO_MANY_REQUESTS;
  throw isRefused && typeof failure === 'object' ? refusal(failure) : failure;
}

export const HttpClient = new RestClient();
