import { isSessionOver } from '../http/apiError';
import { sessionRequests } from './requests';
import { quietly } from './session';

/** Whether the server has ended the session, after the user has done what may end it. */
export const hasSessionEnded = () =>
  quietly(sessionRequests.getUser).then(() => false, isSessionOver);
