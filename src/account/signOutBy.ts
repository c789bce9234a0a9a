import { Auth } from '@/core/auth';
import { signOut } from '@/core/auth/signOut';
import { isSessionOver, isUnanswered } from '@/core/http/apiError';

/** Whether the session has ended on the server. */
const isGone = () => Auth.getUser().then(() => false, isSessionOver);

/**
 * Signs out by a request that ends the user's session on the server, as the deletion of the account
 * does. Nothing changes on the phone when that fails.
 */
export async function signOutBy(end: () => Promise<unknown>) {
  try {
    await end();
  } catch (failure) {
    // Only the answer may have been lost.
    if (!isUnanswered(failure) || !(await isGone())) throw failure;
  }
  await signOut();
}
