import { isSessionOver } from '../http/apiError';
import { atMost } from '../later';
import { LOOK_MS } from '../saving/readShown';
import { sessionRequests } from './requests';
import { quietly } from './session';

/** Whether the server has ended the session, after the user has done what may end it. */
export const hasSessionEnded = () =>
  quietly(() => atMost(LOOK_MS, sessionRequests.getUser())).then(() => false, isSessionOver);
