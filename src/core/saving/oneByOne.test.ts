import { session } from '../auth/session';
import { oneByOne } from './oneByOne';

it('drops the changes that still waited when their session ended', async () => {
  const inTurn = oneByOne();
  const change = jest.fn(async () => undefined);
  let release = () => {};
  const first = inTurn(() => new Promise<void>((resolve) => (release = resolve)));
  const second = inTurn(change);
  await new Promise(setImmediate);
  session.ended += 1;
  release();
  await first;
  await expect(second).rejects.toMatchObject({ kind: 'sessionOver' });
  expect(change).not.toHaveBeenCalled();
});
