import dayjs from 'dayjs';
import { type TextKey, translate } from '@/core/texts';

const SERVER_TIME = 'YYYY-MM-DD HH:mm:ss';

const texts: Record<string, TextKey> = {
  is_online: 'WRITERS.ONLINE_NOW',
  today: 'WRITERS.TODAY',
  three_days: 'WRITERS.LAST_THREE_DAYS',
  this_week: 'WRITERS.THIS_WEEK',
  this_month: 'WRITERS.THIS_MONTH',
};

const hours: Record<string, number> = {
  today: 24,
  three_days: 72,
  this_week: 168,
  this_month: 720,
};

/** When a writer was last seen, as a choice of a filter. */
export const activityOptions = () =>
  Object.entries(texts).map(([value, key]) => ({ value, text: translate(key) }));

/** What the server is asked for when a list of writers is filtered by their last activity. */
export function activityQuery(activity: unknown, now = new Date()) {
  if (activity === 'is_online') return { is_online: true };
  const past = hours[String(activity)];
  if (past === undefined) return {};
  return { last_seen_after: dayjs(now).subtract(past, 'hour').format(SERVER_TIME) };
}
