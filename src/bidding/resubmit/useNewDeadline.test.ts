import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { useNewDeadline } from './useNewDeadline';

test('takes the deadline that it has proposed itself, also after a long look at it', async () => {
  const form = await mountHook(() => useNewDeadline(new Date(0).toISOString()));
  const { deadline } = form.current;
  expect(form.current.isMoved).toBe(true);
  const later = Date.now() + 600_000;
  const RealDate = Date;
  const clock = jest
    .spyOn(global, 'Date')
    .mockImplementation(
      (...args: unknown[]) => new RealDate(...((args.length > 0 ? args : [later]) as [number])),
    );
  form.current.choose(deadline);
  clock.mockRestore();
  await until(() => !form.current.isMoved);
  expect(form.current.deadline).toEqual(deadline);
  form.unmount();
});
