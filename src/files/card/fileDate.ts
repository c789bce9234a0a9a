import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/** A date of a file on the user's clock; today's go by the time alone. */
export function fileDate(date: string, is12Hours: boolean, now = dayjs()) {
  const day = dayjs(date);
  if (!day.isValid()) return '';
  if (day.isSame(now, 'day')) return `Today, ${day.format(is12Hours ? ' h:mm A' : 'HH:mm')}`;
  return day.format(is12Hours ? 'MMM Do, h:mm A' : 'MMM Do, HH:mm');
}
