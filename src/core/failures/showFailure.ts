import { later } from '../later';
import { forgetError, handleError, isTold } from './errorHandler';

const MESSAGE_DELAY_MS = 1000;

let told: unknown;

/** The user tries again: what was told of the last try is over. */
export function beginTry() {
  forgetError(told);
  told = undefined;
}

/**
 * Tells what went wrong and resolves once the message shows. A button that waits for it looks busy
 * until then.
 */
export async function showFailure(failure: unknown) {
  told = failure;
  handleError(failure);
  // A busy overlay would lie over the question to sign in again, or over the form that it opens.
  if (!isTold(failure)) await later(MESSAGE_DELAY_MS);
}
