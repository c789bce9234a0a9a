import { connectionError } from './http/apiError';
import { untilRead } from './untilRead';

test('tries again after a failure, with longer pauses, until it is read or no longer wanted', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  const read = jest
    .fn()
    .mockRejectedValueOnce(connectionError)
    .mockRejectedValueOnce(connectionError)
    .mockResolvedValue({});
  const stop = untilRead(read);
  await jest.advanceTimersByTimeAsync(5000);
  expect(read).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(9999);
  expect(read).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(200_000);
  expect(read).toHaveBeenCalledTimes(3);
  stop();

  const endless = jest.fn(() => Promise.reject(connectionError));
  untilRead(endless)();
  await jest.advanceTimersByTimeAsync(200_000);
  expect(endless).toHaveBeenCalledTimes(1);

  const broken = jest.fn(() => Promise.reject(new TypeError('x is undefined')));
  untilRead(broken);
  await jest.advanceTimersByTimeAsync(200_000);
  expect(broken).toHaveBeenCalledTimes(1);
});
