import dayjs from 'dayjs';

const LEAST_HOURS = 3;
/** The way to the server takes a moment. */
const SPARE_MINUTES = 1;

/** A deadline with which an order can be placed: one that has come too close is moved away. */
export function placeableDeadline(deadline?: string) {
  const earliest = dayjs().add(LEAST_HOURS, 'hour');
  if (deadline && !dayjs(deadline).isBefore(earliest)) return deadline;
  return earliest.add(SPARE_MINUTES, 'minute').format();
}
