import { connectionError } from '../http/apiError';
import { sendRequest } from '../http/sendRequest';
import { storeTokens } from '../http/sessionStore';
import type { SignInReply, TokenPair } from '../records/session';
import type { User } from '../records/user';
import { session } from './session';
import { giveUpInterrupted } from './signOut';

/**
 * Keeps the tokens of a sign-in; the reply has none while a code is still asked for. The open pages
 * of an interrupted session go on with them, and are closed when somebody else has signed in.
 */
export async function startSession(reply: SignInReply | '') {
  if (!reply || !('access_token' in reply) || !reply.access_token) return;
  if (session.isInterrupted && !(await isSameUser(reply))) await giveUpInterrupted();
  await storeTokens(reply);
  session.isInterrupted = false;
}

async function isSameUser({ access_token }: TokenPair) {
  const request = { method: 'GET', path: '/auth/user/' } as const;
  const { ok, isRefused, body } = await sendRequest(request, { access_token }, false);
  if (!ok && !isRefused) throw connectionError;
  return ok && (body as User).id === session.user?.id;
}
