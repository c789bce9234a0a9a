import { hasSessionEnded } from '@/core/auth/hasSessionEnded';
import { withoutSignInPrompt } from '@/core/auth/session';
import { signOut } from '@/core/auth/signOut';
import { isSessionOver } from '@/core/http/apiError';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

const UNCONFIRMED = [
  'You are signed out',
  'Your session ended before our server answered. Please sign in again to see whether it did what you asked.',
] as const;

/**
 * Signs out by a request that ends the user's session on the server, as the deletion of the account
 * does. If the session has not ended, nothing changes on the phone.
 */
export async function signOutBy(end: () => Promise<unknown>) {
  let isConfirmed = true;
  try {
    await withoutSignInPrompt(end);
  } catch (failure) {
    // Perhaps only the reply was lost, to this request or to an earlier one.
    if (!(await hasSessionEnded())) throw failure;
    isConfirmed = !isSessionOver(failure);
  }
  await signOut();
  if (!isConfirmed) showAlert(...UNCONFIRMED, [{ text: translate('GOT_IT') }]);
}
