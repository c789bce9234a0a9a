import { earliestDeadline, latestDeadline } from '@/core/orders/deadlines';

const FILTER_YEAR = 2010;
/** Time to send the form. */
const SPARE_MINUTES = 5;

const toSecond = (date: Date) => new Date(Math.floor(+date / 1000) * 1000);

/** The time in which a deadline may lie. */
export function deadlineBounds(now: Date, minDate?: Date, maxDate?: Date) {
  return {
    minimum: minDate ?? toSecond(earliestDeadline(SPARE_MINUTES, now)),
    maximum: maxDate ?? toSecond(latestDeadline(now)),
  };
}

/** The dates that lists can be filtered by. They begin once it is 2010 in UTC and on the phone. */
export function filterBounds(now: Date) {
  const start = Math.max(Date.UTC(FILTER_YEAR, 0), +new Date(FILTER_YEAR, 0));
  return { minimum: new Date(start), maximum: now };
}
