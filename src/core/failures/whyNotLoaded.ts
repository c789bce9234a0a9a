import { asApiError, connectionError, isRefusal, timeoutError } from '../http/apiError';
import { translate } from '../texts';

/** Why something could not be read, in a sentence for the user. */
export function whyNotLoaded(failure: unknown): string {
  const { message } = asApiError(failure);
  if (isRefusal(failure)) return message ?? 'It was removed, or it is not open to you.';
  const isAnswer = failure !== connectionError && failure !== timeoutError && Boolean(message);
  return isAnswer
    ? 'Something went wrong on our side. Please try again in a moment.'
    : translate('APPLICATION.CHECK_CONNECTION');
}
