import type { SignInReply } from '../records/session';
import { Storage } from '../storage';

/** Keeps the tokens of a sign-in. One that still asks for a code has none; nor has an empty reply. */
export async function storeTokens(reply: SignInReply | '') {
  if (!reply || !('access_token' in reply)) return;
  await Storage.storeData('access_token', reply.access_token);
  await Storage.storeData('refresh_token', reply.refresh_token);
}
