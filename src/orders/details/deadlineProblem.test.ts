import { deadlineProblem } from './deadlineProblem';

const HOUR = 3_600_000;
const now = new Date('2030-03-04T12:00:00Z');
const after = (hours: number, ms = 0) => new Date(+now + hours * HOUR + ms);

test.each([
  ['a moment too soon', after(3, -1), after(1), 'Deadline has passed'],
  ['three hours ahead', after(3), after(1), undefined],
  ['too soon and before the present one', after(2), after(5), 'Deadline has passed'],
  ['before the present one', after(4), after(5), 'Deadline can not be less then order deadline'],
  ['the present one', after(5), after(5), undefined],
  ['just within 180 days', after(180 * 24, -1), after(5), undefined],
  ['180 days ahead', after(180 * 24), after(5), 'Deadline can not be greater then 180 days'],
])('%s', (_name, chosen, present, problem) => {
  expect(deadlineProblem(chosen, present.toISOString(), now)).toBe(problem);
});
