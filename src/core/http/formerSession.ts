import { FORMER_SESSION, SESSION_KEYS } from '@/platform/storage/textStore';
import { session } from '../auth/session';
import { log } from '../log';
import type { TokenPair } from '../records/session';
import { Storage } from '../storage';
import { ApiError, isUnanswered } from './apiError';
import { type RestReply, sendRequest } from './sendRequest';
import { inTurn, type SessionKeys } from './sessionStore';
import { requestTokens } from './tokenRefresh';

const RETRY_MS = 3000;

/**
 * The request that ends the last session on the server; once it has succeeded, none is left open.
 */
let ending: Promise<void> | undefined;

/**
 * Ends the session on the phone: from now on nothing is sent or stored for it. Its keys are kept
 * apart until the server has ended it too.
 */
export async function leaveSession(emptyStore: () => Promise<void>) {
  await inTurn(async () => {
    const keys: SessionKeys = {};
    for (const key of SESSION_KEYS) keys[key] = (await Storage.getData(key)) || undefined;
    const isOpen = Object.values(keys).some(Boolean);
    const earlier = isOpen ? undefined : await Storage.getData(FORMER_SESSION);
    await emptyStore();
    await Storage.storeData(FORMER_SESSION, earlier || JSON.stringify(keys));
    session.ended += 1;
    ending = undefined;
  });
}

/**
 * Makes sure that the server has ended the last session of this phone. Rejects when the server
 * cannot be reached: its cookie would still open the former user's account.
 */
export function endFormerSession() {
  ending ??= endLeftOpen().catch((failure: unknown) => {
    ending = undefined;
    throw failure;
  });
  return ending;
}

async function endLeftOpen() {
  const stored = await Storage.getData(FORMER_SESSION);
  if (stored === null) return;
  await endOnServer(keysOf(stored));
  await Storage.removeData(FORMER_SESSION);
}

function keysOf(stored = ''): SessionKeys {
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

/** Whether the server accepted the request; false when it refused. Throws when no answer came. */
function isDone({ ok, isRefused }: RestReply) {
  if (ok || isRefused) return ok;
  throw new ApiError('unanswered', {
    message:
      'The last user could not be signed out on our server yet. Please try again in a moment',
  });
}

/**
 * Ends a session on the server that nobody uses, such as one that opened after the user had left.
 * Unlike other retries it does not rest until somebody has signed in.
 */
export function endUnused(body: unknown) {
  const { access_token } = (typeof body === 'object' && body ? body : {}) as Partial<TokenPair>;
  const end = () =>
    void logOut({ access_token }, false).catch((failure: unknown) => {
      log('End an unused session', failure);
      if (isUnanswered(failure)) setTimeout(end, RETRY_MS);
    });
  if (access_token) end();
}
