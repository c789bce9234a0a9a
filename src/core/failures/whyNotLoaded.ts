import {
  connectionError,
  isRefusal,
  isSessionOver,
  isSuspension,
  timeoutError,
} from '../http/apiError';
import { translate } from '../texts';

/** Why something could not be read, in a sentence for the user. */
export function whyNotLoaded(failure: unknown): string {
  if (isRefusal(failure)) return failure.message || 'It was removed, or it is not open to you.';
  if (isSuspension(failure)) return 'Your account was suspended.';
  if (isSessionOver(failure)) return 'Your session has ended. Please sign in again to go on.';
  return failure === connectionError || failure === timeoutError
    ? translate('APPLICATION.CHECK_CONNECTION')
    : 'Something went wrong on our side. Please try again in a moment.';
}
