import { session } from '../auth/session';
import { oneByOne } from './oneByOne';

it('drops the changes that wait when their session ends, and the next one waits for none', async () => {
  const inTurn = oneByOne();
  const change = jest.fn(async () => undefined);
  let release = () => {};
  const first = inTurn(() => new Promise<void>((resolve) => (release = resolve)));
  const second = inTurn(change);
  await new Promise(setImmediate);
  session.ended += 1;
  await inTurn(async () => undefined);
  release();
  await first;
  await expect(second).rejects.toMatchObject({ kind: 'sessionOver' });
  expect(change).not.toHaveBeenCalled();
});
