import { atMost, later } from '../later';
import { lateNews } from '../live/lateNews';
import { logged } from '../log';

/** Nobody is kept waiting longer for a look at what has become of a change. */
export const LOOK_MS = 5000;

/** So often, and with such a pause, a change is looked for. */
const LOOKS = 6;
const PAUSE_MS = 500;

/**
 * Reads a record until it shows a change that the server has taken: its readers may learn of that a
 * moment later, of which `late` hears.
 */
export async function readShown<Fields>(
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
 * Resolves when the record shows the change, or when nobody can tell. What the screens have read until then
 * is read again.
 */
export const untilShown = <Fields>(
  read: () => Promise<Fields>,
  isShown: (record: Fields) => boolean,
) =>
  atMost(
    LOOK_MS,
    readShown(read, isShown, () => lateNews.next()),
  ).then(() => {}, logged('Look for a change'));
