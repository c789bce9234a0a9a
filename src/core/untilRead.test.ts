import { untilRead } from './untilRead';

test('tries again after a failure, with longer pauses, until it is read or no longer wanted', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  const replies = [Promise.reject, Promise.reject, Promise.resolve];
  const read = jest.fn(() => (replies.shift() ?? Promise.reject).call(Promise));
  const stop = untilRead(read);
  await jest.advanceTimersByTimeAsync(5000);
  expect(read).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(9999);
  expect(read).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(200_000);
  expect(read).toHaveBeenCalledTimes(3);
  stop();

  const endless = jest.fn(() => Promise.reject());
  untilRead(endless)();
  await jest.advanceTimersByTimeAsync(200_000);
  expect(endless).toHaveBeenCalledTimes(1);
});
