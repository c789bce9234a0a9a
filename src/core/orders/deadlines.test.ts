import { allowedDeadline, deadlineProblem, onTheWire } from './deadlines';

const at = (time: string) => new Date(`2030-03-04T${time}Z`);
const after = (now: Date, hours: number, more = 0) => new Date(+now + hours * 3_600_000 + more);

test.each([
  ['14:02:30', '17:10:00'],
  ['14:55:10', '18:00:00'],
  ['14:56:00', '18:05:00'],
  ['14:56:59', '18:05:00'],
])('chosen too soon at %s, it is %s', (now, deadline) => {
  expect(allowedDeadline(at(now), at(now))).toEqual(at(deadline));
});

test('from three hours on until 180 days ahead it stays as it was chosen', () => {
  const now = at('14:02:30');
  for (const chosen of [after(now, 3), after(now, 180 * 24, -1)]) {
    expect(allowedDeadline(chosen, now)).toBe(chosen);
  }
  expect(allowedDeadline(after(now, 3, -1), now)).toEqual(at('17:10:00'));
  expect(allowedDeadline(after(now, 180 * 24), now)).toBeUndefined();
});

test('the server gets the deadline in UTC, whatever the time zone of the phone', () => {
  expect(onTheWire(new Date(2030, 2, 4, 14, 5))).toBe('2030-03-04T08:35:00Z');
});

const now = at('12:00:00');
test.each([
  ['a moment too soon', after(now, 3, -1), after(now, 1), 'Deadline has passed'],
  ['three hours ahead', after(now, 3), after(now, 1), undefined],
  ['too soon and before the present one', after(now, 2), after(now, 5), 'Deadline has passed'],
  [
    'before the present one',
    after(now, 4),
    after(now, 5),
    'Deadline can not be less then order deadline',
  ],
  ['the present one', after(now, 5), after(now, 5), undefined],
  ['just within 180 days', after(now, 180 * 24, -1), after(now, 5), undefined],
  [
    '180 days ahead',
    after(now, 180 * 24),
    after(now, 5),
    'Deadline can not be greater then 180 days',
  ],
])('%s', (_name, chosen, present, problem) => {
  expect(deadlineProblem(chosen, present.toISOString(), now)).toBe(problem);
});
