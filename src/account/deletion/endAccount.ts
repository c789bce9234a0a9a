import { Auth } from '@/core/auth';
import { signOut } from '@/core/auth/signOut';
import { isRefusal } from '@/core/http/apiError';

/** Whether the server knows the user no more. */
const isGone = () => Auth.getUser().then(() => false, isRefusal);

/** Deletes the account, and whatever this phone knows of it. */
export async function endAccount(remove: () => Promise<unknown>) {
  try {
    await remove();
  } catch (failure) {
    // Only the answer may have been lost.
    if (isRefusal(failure) || !(await isGone())) throw failure;
  }
  await signOut();
}
