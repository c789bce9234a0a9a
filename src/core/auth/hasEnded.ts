import { isSessionOver } from '../http/apiError';
import { sessionRequests } from './requests';
import { session } from './session';

/**
 * Whether the server has ended the session after something that may do so. The user knows, and is
 * not asked to sign in again.
 */
export async function hasEnded() {
  session.isEndExpected = true;
  const isOver = await sessionRequests.getUser().then(() => false, isSessionOver);
  session.isEndExpected = false;
  return isOver;
}
