import { endUnused } from '../http/formerSession';
import { bodyOf } from '../http/httpClient';
import { sendRequest } from '../http/sendRequest';
import { readTokens, storeTokens } from '../http/sessionStore';
import { wholeReply } from '../http/wholeReply';
import type { SignInReply, TokenPair } from '../records/session';
import type { User } from '../records/user';
import { resumed, session } from './session';
import { signOutFormer } from './signOut';

/**
 * Stores the tokens of a sign-in; the reply has none while a code is still asked for. If somebody
 * else has signed in above a user's open screens, those are closed first. If it cannot be found out
 * who has signed in, the sign-in fails.
 */
export async function startSession(reply: SignInReply | '') {
  if (!reply || !('access_token' in reply) || !reply.access_token) return;
  if (session.user && (await readOwner(reply)).id !== session.user.id) await signOutFormer();
  const former = await readTokens();
  await storeTokens(reply);
  endUnused(former);
  if (!session.isInterrupted) return;
  session.isInterrupted = false;
  resumed.next();
}

async function readOwner(tokens: TokenPair) {
  const { access_token } = tokens;
  const request = sendRequest({ method: 'GET', path: '/auth/user/' }, { access_token }, false);
  try {
    return await wholeReply(request.then(bodyOf) as Promise<User>, 'id');
  } catch (failure) {
    endUnused(tokens);
    throw failure;
  }
}
