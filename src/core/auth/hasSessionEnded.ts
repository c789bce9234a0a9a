import { isSessionOver } from '../http/apiError';
import { atMost } from '../later';
import { LOOK_MS } from '../saving/readShown';
import { sessionRequests } from './requests';
import { quietly } from './session';

/**
 * Asks the server whether the session has ended, after a request that may end it, such as a change
 * of the password.
 */
export const hasSessionEnded = () =>
  quietly(() => atMost(LOOK_MS, sessionRequests.getUser())).then(() => false, isSessionOver);
