import { later } from '../later';
import { handleError } from './errorHandler';

const MESSAGE_DELAY_MS = 1000;

/**
 * Tells what went wrong. Resolves when the message is to be seen, so that a button does not look
 * as if nothing had happened before.
 */
export async function showFailure(failure: unknown) {
  handleError(failure);
  await later(MESSAGE_DELAY_MS);
}
