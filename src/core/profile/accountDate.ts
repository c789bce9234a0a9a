import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { Profile } from '.';

dayjs.extend(advancedFormat);

/** How a time is written on the clock that the user has chosen. */
export const clockFormat = () => (Profile.timeFormat === '12' ? 'h:mm A' : 'HH:mm');

/** A moment on the clock that the user has chosen, such as "Dec 24, 18:30". */
export function accountDate(date: string | null | undefined, day = 'MMM DD') {
  if (!date) return '';
  return dayjs(date).format(`${day}, ${clockFormat()}`);
}
