import dayjs from 'dayjs';
import { monthWeeks } from './monthWeeks';

test.each([
  ['2026-02-14', 4, [1, 28]],
  ['2026-05-31', 6, [1, 31]],
  ['2028-02-01', 5, [1, 29]],
  // The clocks change in this month, in the US and in Europe.
  ['2026-03-10', 5, [1, 31]],
])('the month of %s has %d weeks', (day, count, ends) => {
  const weeks = monthWeeks(dayjs(day));
  const days = weeks.flat().flatMap((each) => each ?? []);
  expect(weeks).toHaveLength(count);
  expect([days[0]?.date(), days.at(-1)?.date()]).toEqual(ends);
  expect(weeks.every((week) => week.every((each, at) => !each || each.day() === at))).toBe(true);
  expect(new Set(days.map((each) => each.format('YYYY-MM'))).size).toBe(1);
});
