import { storeTokens as keep } from '../http/sessionStore';
import type { SignInReply } from '../records/session';

/** Keeps the tokens of a sign-in. One that still asks for a code has none; nor has an empty reply. */
export async function storeTokens(reply: SignInReply | '') {
  if (reply && 'access_token' in reply && reply.access_token) await keep(reply);
}
