import { pickedDeadline } from './pickedDeadline';

const at = (time: string, day = 5) => new Date(`2030-03-0${day}T${time}`);
const shown = at('16:45:10', 6);

test.each([
  ['a later day keeps hour and minute', { day: at('00:00', 8) }, true, '10:52:30', at('16:45', 8)],
  ['and afterwards only the hour', { day: at('00:00', 8) }, false, '10:52:30', at('16:00', 8)],
  ['a time too soon', { time: at('11:00') }, true, '10:52:30', at('14:00')],
  ['at 10:55', { time: at('11:00') }, true, '10:55:00', at('14:00')],
  ['at 10:56', { time: at('11:00') }, true, '10:56:59', at('14:05')],
  ['at 11:58', { time: at('11:00') }, true, '11:58:10', at('15:05')],
  ['and afterwards', { time: at('11:00') }, false, '10:52:30', at('13:53:30')],
])('%s', (_name, pick, isFirst, now, deadline) => {
  expect(pickedDeadline(pick, shown, isFirst, at(now))?.deadline).toEqual(deadline);
});

test('180 days ahead is too far', () => {
  const now = at('10:00');
  const far = new Date(+now + 180 * 86_400_000);
  expect(pickedDeadline({ time: far }, shown, true, now)).toBeUndefined();
  expect(pickedDeadline({ time: far }, shown, false, now)).toBeUndefined();
  const before = new Date(+far - 1);
  expect(pickedDeadline({ time: before }, shown, true, now)?.deadline).toEqual(before);
});
