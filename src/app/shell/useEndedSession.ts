import { useEffect } from 'react';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { signOutForNow } from '@/core/auth/signOut';
import { isSessionOver } from '@/core/http/apiError';
import { HttpClient } from '@/core/http/httpClient';
import { later } from '@/core/later';
import { resetRoot } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** A start or a sign-out that is under way meets the same refusal and opens the welcome screen. */
const SETTLING_MS = 1000;

const openLogin = () =>
  resetRoot({ name: 'Auth', state: { routes: [{ name: 'Welcome' }, { name: 'Login' }] } });

/** Whether the server knows the user no more; a single call may be refused for its own reasons. */
async function hasEnded() {
  const isSameSession = sameSessionLater();
  const isOver = await Auth.getUser().then(() => false, isSessionOver);
  await later(SETTLING_MS);
  return isOver && isSameSession();
}

/**
 * Asks to sign in again when the server has ended the session. What was typed can be kept first:
 * whoever stays is asked again only when they want something else of the server.
 */
export function useEndedSession() {
  useEffect(() => {
    let isAsking = false;
    let answered = 0;
    const ask = async (begun: number) => {
      if (isAsking || begun < answered) return;
      isAsking = true;
      if (!(await hasEnded())) {
        isAsking = false;
        return;
      }
      const stay = () => {
        isAsking = false;
        answered = Date.now();
      };
      showAlert('Your session has ended', 'Please sign in again to go on.', [
        { text: translate('CANCEL'), style: 'cancel', onPress: stay },
        { text: 'Sign in', onPress: () => void signOutForNow(openLogin) },
      ]);
    };
    return HttpClient.sessionRefused.subscribe((begun) => void ask(begun));
  }, []);
}
