import {
  asApiError,
  connectionError,
  isProgramError,
  isRefusal,
  isSessionOver,
  timeoutError,
} from '../http/apiError';
import { translate } from '../texts';

/** The server has answered, but with an error of its own. */
const isAnswer = (failure: unknown) =>
  typeof failure === 'object' &&
  failure !== connectionError &&
  failure !== timeoutError &&
  !isProgramError(failure);

/** Why something could not be read, in a sentence for the user. */
export function whyNotLoaded(failure: unknown): string {
  if (isRefusal(failure)) {
    return asApiError(failure).message ?? 'It was removed, or it is not open to you.';
  }
  if (isSessionOver(failure)) return 'Your session has ended. Please sign in again to go on.';
  return isAnswer(failure)
    ? 'Something went wrong on our side. Please try again in a moment.'
    : translate('APPLICATION.CHECK_CONNECTION');
}
