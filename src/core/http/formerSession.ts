import { FORMER_SESSION, SESSION_KEYS } from '@/platform/storage/textStore';
import { session } from '../auth/session';
import { log, logged } from '../log';
import type { TokenPair } from '../records/session';
import { Storage } from '../storage';
import { ApiError, isUnanswered } from './apiError';
import { type RestReply, sendRequest } from './sendRequest';
import { inTurn, type SessionKeys } from './sessionStore';
import { requestTokens } from './tokenRefresh';

const RETRY_MS = 3000;

let ending: Promise<void> | undefined;

/**
 * Ends the session on the phone: from now on nothing is sent or stored for it. Its keys are kept
 * apart until the server has ended it too.
 */
export async function leaveSession(emptyStore: () => Promise<void>) {
  await inTurn(async () => {
    const keys: SessionKeys = {};
    for (const key of SESSION_KEYS) keys[key] = (await Storage.getData(key)) || undefined;
    const earlier = await Storage.getData(FORMER_SESSION);
    if (earlier === null) await Storage.storeData(FORMER_SESSION, JSON.stringify(keys));
    // An earlier session is still open, and the phone's cookies belong to that one. This one is
    // ended by its token.
    else endUnused(keys);
    await emptyStore();
    session.ended += 1;
  });
}

/**
 * Whether requests may carry the phone's cookies. Until the server has ended the former session,
 * the cookies would open that one, so requests go without them. They do not wait for its end.
 */
export async function maySendCookies() {
  const isEnded = (await inTurn(() => Storage.getData(FORMER_SESSION))) === null;
  if (!isEnded) void endFormerSession();
  return isEnded;
}

/** Asks the server to end the former session. If that fails, the next request tries it again. */
export function endFormerSession() {
  ending ??= endLeftOpen()
    .catch(logged('End the former session'))
    .finally(() => {
      ending = undefined;
    });
  return ending;
}

async function endLeftOpen() {
  const stored = await Storage.getData(FORMER_SESSION);
  if (!stored) return;
  await endOnServer(keysOf(stored));
  await Storage.removeData(FORMER_SESSION);
}

function keysOf(stored: string): SessionKeys {
  try {
    return JSON.parse(stored) as SessionKeys;
  } catch {
    return {};
  }
}

const logOut = (keys: SessionKeys, withCookies?: boolean) =>
  sendRequest({ method: 'GET', path: '/auth/logout/' }, keys, withCookies);

async function endOnServer({ access_token, refresh_token, ...cookies }: SessionKeys) {
  if (access_token && isDone(await logOut({ access_token }))) return;
  if (refresh_token && (await renewAndEnd(refresh_token, cookies))) return;
  // The tokens have expired, but a cookie may still open the session.
  isDone(await logOut(cookies));
}

async function renewAndEnd(refresh_token: string, cookies: SessionKeys) {
  const reply = await requestTokens(refresh_token, {});
  if (!isDone(reply)) return false;
  const { access_token, refresh_token: next } = reply.body as TokenPair;
  await Storage.storeData(
    FORMER_SESSION,
    JSON.stringify({ ...cookies, access_token, refresh_token: next }),
  );
  return isDone(await logOut({ access_token }));
}

/** Whether the server accepted the request; false when it refused. Throws when it is unanswered. */
function isDone({ ok, isRefused }: RestReply) {
  if (ok || isRefused) return ok;
  throw new ApiError('unanswered');
}

/**
 * Ends a session on the server that nobody uses, such as one that opened after the user had left.
 * Unlike other retries, this one goes on while the user has to sign in again.
 */
export function endUnused(body: unknown) {
  const { access_token } = (typeof body === 'object' && body ? body : {}) as Partial<TokenPair>;
  const end = () =>
    void logOut({ access_token }, false)
      .then(isDone)
      .catch((failure: unknown) => {
        log('End an unused session', failure);
        if (isUnanswered(failure)) setTimeout(end, RETRY_MS);
      });
  if (access_token) end();
}
