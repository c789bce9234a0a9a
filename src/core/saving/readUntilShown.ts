import { later, withTimeout } from '../later';
import { changeShownLate } from '../live/changeShownLate';
import { logged } from '../log';

/** How long to wait at most for a reading that shows whether a change was made. */
export const LOOK_MS = 5000;

/** How many times a change is read back, and the pause between two readings. */
const LOOKS = 6;
const PAUSE_MS = 500;

/**
 * Reads a record until it shows a change that the server has accepted: the server may show it only
 * a moment later. `late` is called when the first reading did not show it, but a later one does.
 */
export async function readUntilShown<Fields>(
  read: () => Promise<Fields>,
  isShown: (record: Fields) => boolean,
  late = () => {},
) {
  for (let look = 1; ; look++) {
    const record = await read();
    const isThere = isShown(record);
    if (isThere && look > 1) late();
    if (isThere || look === LOOKS) return record;
    await later(PAUSE_MS);
  }
}

/**
 * Resolves when the record shows the change, or when that cannot be found out. If the change shows
 * late, the screens read their data again.
 */
export const refreshWhenShown = <Fields>(
  read: () => Promise<Fields>,
  isShown: (record: Fields) => boolean,
) =>
  withTimeout(
    LOOK_MS,
    readUntilShown(read, isShown, () => changeShownLate.next()),
  ).then(() => {}, logged('Look for a change'));
