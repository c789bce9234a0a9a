import dayjs from 'dayjs';
import { toFiveMinutes } from '@/ui/pickers/date/pickerBounds';

const LEAST_HOURS = 3;
/** Time to fill in the rest of the form. */
const SPARE_MINUTES = 5;
const MOST_DAYS = 180;

/** What becomes of a chosen deadline: one too soon is moved away, one too late is refused. */
export function allowedDeadline(chosen: Date, now = new Date()) {
  const earliest = dayjs(now).add(LEAST_HOURS, 'hour');
  if (earliest.isAfter(chosen)) {
    return toFiveMinutes(earliest.add(SPARE_MINUTES, 'minute').toDate());
  }
  return +chosen < +now + MOST_DAYS * 24 * 3600 * 1000 ? chosen : undefined;
}
