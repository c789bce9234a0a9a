import { later } from '../later';
import { forgetError, handleError, isTold } from './errorHandler';

const MESSAGE_DELAY_MS = 1000;

let told: unknown;

/** Called when the user tries again: removes the message of the last failure. */
export function beginTry() {
  forgetError(told);
  told = undefined;
}

/**
 * Shows what went wrong and resolves once the message is there. A button that waits for this looks
 * busy until then.
 */
export async function showFailure(failure: unknown) {
  told = failure;
  handleError(failure);
  // A busy overlay would lie over the question to sign in again, or over the form that it opens.
  if (!isTold(failure)) await later(MESSAGE_DELAY_MS);
}
