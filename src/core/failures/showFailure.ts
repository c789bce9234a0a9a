import { later } from '../later';
import { handleError } from './errorHandler';

const MESSAGE_DELAY_MS = 1000;

/**
 * Tells what went wrong and resolves once the message shows. A button that waits for it looks busy
 * until then.
 */
export async function showFailure(failure: unknown) {
  handleError(failure);
  await later(MESSAGE_DELAY_MS);
}
