import { localTime } from './localTime';

const now = new Date('2026-12-24T00:05:00Z');

it.each([
  ['UTC', true, '12:05 AM'],
  ['UTC', false, '00:05'],
  ['America/New_York', true, '7:05 PM'],
  ['Asia/Kolkata', false, '05:35'],
  ['Nowhere/Land', false, undefined],
])('in %s with 12 hours %p it is %p', (zone, is12Hours, time) => {
  expect(localTime(zone, is12Hours, now)).toBe(time);
});
