import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import { clockFormat } from '../profile/accountDate';

dayjs.extend(advancedFormat);
dayjs.extend(relativeTime);

const JUST_NOW_SECONDS = 60;
const RELATIVE_HOURS = 24;

/** The date of a row in the list of chats. */
export function messageDate(date: string) {
  const day = dayjs(date);
  const weekAgo = dayjs().subtract(7, 'day');
  if (day.isSame(dayjs(), 'day')) return day.format(clockFormat());
  if (day.isAfter(weekAgo)) return day.format('dddd');
  return day.format(day.isBefore(weekAgo) ? 'MMM Do' : `dddd, MMM Do, ${clockFormat()}`);
}

/** How long ago a message was written, or when, if that is more than a day. */
export function newMessageDate(date: string) {
  const day = dayjs(date);
  const now = dayjs();
  if (now.diff(day, 'second') <= JUST_NOW_SECONDS) return 'just now';
  if (now.diff(day, 'hour') <= RELATIVE_HOURS) return day.from(now);
  return day.format(`dddd, MMM Do, ${clockFormat()}`);
}
