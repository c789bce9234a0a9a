import dayjs from 'dayjs';
import { clockFormat } from '@/core/profile/accountDate';

export type MessageDate = string | Date;

/** The time of a message, in the 12-hour or 24-hour format that the user has chosen. */
export const messageTime = (date: MessageDate) => dayjs(date).format(clockFormat());

export const isSameDay = (one: MessageDate, other: MessageDate) => dayjs(one).isSame(other, 'day');

/** "Today", "Yesterday" or the date. */
export function dayName(date: MessageDate) {
  const day = dayjs(date);
  const today = dayjs();
  if (day.isSame(today, 'day')) return 'Today';
  if (day.isSame(today.subtract(1, 'day'), 'day')) return 'Yesterday';
  return day.format(day.isSame(today, 'year') ? 'dddd, MMMM D' : 'MMMM D, YYYY');
}
