import { session, signInNeeded } from '@/core/auth/session';
import { isAppClosed, isSigningIn, openOver } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** Opens the sign-in form over the pages, which stay as they are. */
export function openSignIn() {
  if (!isAppClosed() && !isSigningIn()) openOver('Auth', { screen: 'Login' });
}

let isAsking = false;

function ask() {
  if (isAsking || isSigningIn() || isAppClosed()) return;
  isAsking = true;
  const answer = (isWanted: boolean) => () => {
    isAsking = false;
    // The user may have signed in meanwhile.
    if (isWanted && session.isInterrupted) openSignIn();
  };
  showAlert('Your session has ended', 'Please sign in again to go on.', [
    { text: translate('CANCEL'), style: 'cancel', onPress: answer(false) },
    { text: 'Sign in', onPress: answer(true) },
  ]);
}

/**
 * Asks the user to sign in again when the server has ended the session. After "Cancel" it asks again
 * at the next thing that they do.
 */
export const askToSignIn = () => signInNeeded.subscribe(ask);
