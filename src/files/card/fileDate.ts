import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/** A date of a file in the 12-hour or 24-hour format: "Today, 14:05" or "Mar 3rd, 14:05". */
export function fileDate(date: string, is12Hours: boolean, now = dayjs()) {
  const day = dayjs(date);
  if (!day.isValid()) return '';
  if (day.isSame(now, 'day')) return `Today, ${day.format(is12Hours ? ' h:mm A' : 'HH:mm')}`;
  return day.format(is12Hours ? 'MMM Do, h:mm A' : 'MMM Do, HH:mm');
}
