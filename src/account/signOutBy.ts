import { hasEnded } from '@/core/auth/hasEnded';
import { signOut } from '@/core/auth/signOut';
import { isUnanswered } from '@/core/http/apiError';

/**
 * Signs out by a request that ends the user's session on the server, as the deletion of the account
 * does. Nothing changes on the phone when that fails.
 */
export async function signOutBy(end: () => Promise<unknown>) {
  try {
    await end();
  } catch (failure) {
    // Only the answer may have been lost.
    if (!isUnanswered(failure) || !(await hasEnded())) throw failure;
  }
  await signOut();
}
