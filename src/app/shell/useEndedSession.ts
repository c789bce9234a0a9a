import { useEffect } from 'react';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { interruptSession } from '@/core/auth/signOut';
import { isSessionOver } from '@/core/http/apiError';
import { HttpClient } from '@/core/http/httpClient';
import { later } from '@/core/later';
import { isSigningIn, openOver } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** A start or a sign-out that is under way meets the same refusal and opens the welcome screen. */
const SETTLING_MS = 1000;

/** Whether the server knows the user no more; a single call may be refused for its own reasons. */
async function hasEnded() {
  const isSameSession = sameSessionLater();
  const isOver = await Auth.getUser().then(() => false, isSessionOver);
  await later(SETTLING_MS);
  return isOver && isSameSession();
}

const wantsToSignIn = () =>
  new Promise<boolean>((answer) =>
    showAlert('Your session has ended', 'Please sign in again to go on.', [
      { text: translate('CANCEL'), style: 'cancel', onPress: () => answer(false) },
      { text: 'Sign in', onPress: () => answer(true) },
    ]),
  );

/**
 * Asks to sign in again when the server has ended the session. The sign-in screens open over the
 * pages, which stay as they are. After "Cancel" the next request that needs the session asks again.
 */
export function useEndedSession() {
  useEffect(() => {
    let isAsking = false;
    let answered = 0;
    const ask = async (begun: number) => {
      if (isAsking || begun < answered || isSigningIn()) return;
      isAsking = true;
      if (await hasEnded()) {
        void interruptSession();
        // A new password may have led to the sign-in form meanwhile.
        if (!isSigningIn() && (await wantsToSignIn())) openOver('Auth', { screen: 'Login' });
        answered = Date.now();
      }
      isAsking = false;
    };
    return HttpClient.sessionRefused.subscribe((begun) => void ask(begun));
  }, []);
}
