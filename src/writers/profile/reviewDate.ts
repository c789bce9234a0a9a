import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** When a review was written: "3 hours ago" on its first day, then "Mar 05, 2024". */
export function reviewDate(date: string) {
  const written = dayjs(date);
  return dayjs().diff(written, 'day', true) < 1
    ? written.fromNow()
    : written.format('MMM DD, YYYY');
}
