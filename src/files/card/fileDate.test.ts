import dayjs from 'dayjs';
import { fileDate } from './fileDate';

const now = dayjs('2026-03-04T00:30:00');

it.each([
  ['2026-03-04T00:05:00', 'Today, 00:05', 'Today,  12:05 AM'],
  ['2026-03-03T21:05:00', 'Mar 3rd, 21:05', 'Mar 3rd, 9:05 PM'],
  ['2026-02-11T09:00:00', 'Feb 11th, 09:00', 'Feb 11th, 9:00 AM'],
  ['', '', ''],
])('%s reads "%s", or "%s" on the 12-hour clock', (date, on24, on12) => {
  expect(fileDate(date, false, now)).toBe(on24);
  expect(fileDate(date, true, now)).toBe(on12);
});
