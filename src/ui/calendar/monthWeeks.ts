import type { Dayjs } from 'dayjs';

const DAYS_OF_WEEK = 7;

/** The weeks of a month from Sunday on; the days of other months are left out. */
export function monthWeeks(month: Dayjs): (Dayjs | undefined)[][] {
  const start = month.startOf('month');
  const cells = start.day() + start.daysInMonth();
  return Array.from({ length: Math.ceil(cells / DAYS_OF_WEEK) }, (_week, week) =>
    Array.from({ length: DAYS_OF_WEEK }, (_day, day) => {
      const date = week * DAYS_OF_WEEK + day - start.day() + 1;
      return date >= 1 && date <= start.daysInMonth() ? start.date(date) : undefined;
    }),
  );
}
