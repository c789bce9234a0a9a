import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { Profile } from '@/core/profile';

dayjs.extend(advancedFormat);

const onClock = (twelveHours: string, otherwise: string) => (date: string) =>
  dayjs(date).format(Profile.timeFormat === '12' ? twelveHours : otherwise);

export const fullDate = onClock('MMM D, YYYY h:mm A', 'dddd, MMM Do, YYYY HH:mm');

export const shortDate = onClock('MMM D, h:mm A', 'MMM Do, HH:mm');
