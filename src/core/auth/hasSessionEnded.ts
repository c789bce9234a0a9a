import { isSessionOver } from '../http/apiError';
import { withTimeout } from '../later';
import { LOOK_MS } from '../saving/readUntilShown';
import { sessionRequests } from './requests';
import { withoutSignInPrompt } from './session';

/**
 * Asks the server whether the session has ended, after a request that may end it, such as a change
 * of the password.
 */
export const hasSessionEnded = () =>
  withoutSignInPrompt(() => withTimeout(LOOK_MS, sessionRequests.getUser())).then(
    () => false,
    isSessionOver,
  );
