import { isRefusal } from '../http/apiError';
import { refreshWhenShown } from './readUntilShown';

/**
 * Deletes a record; one that is already gone counts as deleted. `find` either requests the record,
 * which the server refuses once it is gone, or resolves with whether a list still has it.
 */
export async function deleteRecord(send: () => Promise<unknown>, find: () => Promise<unknown>) {
  try {
    await send();
    void refreshWhenShown(() => isGone(find), Boolean);
  } catch (failure) {
    if (!(await isGone(find))) throw failure;
  }
}

async function isGone(find: () => Promise<unknown>) {
  try {
    return (await find()) === false;
  } catch (failure) {
    if (isRefusal(failure)) return true;
    throw failure;
  }
}
