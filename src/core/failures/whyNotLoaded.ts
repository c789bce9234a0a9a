import { ApiError, connectionError, timeoutError } from '../http/apiError';
import { translate } from '../texts';

/** Why something could not be read, in a sentence for the user. */
export function whyNotLoaded(failure: unknown): string {
  if (failure === connectionError || failure === timeoutError) {
    return translate('APPLICATION.CHECK_CONNECTION');
  }
  switch (failure instanceof ApiError && failure.kind) {
    case 'refused':
      return (failure as ApiError).message || 'It was removed, or it is not open to you.';
    case 'suspended':
      return 'Your account was suspended.';
    case 'sessionOver':
      return 'Your session has ended. Please sign in again to go on.';
    default:
      return 'Something went wrong on our side. Please try again in a moment.';
  }
}
