import { ApiError, connectionError } from '../http/apiError';
import { later } from '../later';
import { isSought, notArrived, notConfirmed, once } from './once';

/** Where everything shows that was made, `arrivesAfter` seconds after it was sent. */
let made: string[];
let isLineBroken: boolean;
let arrivesAfter: number;
const send = jest.fn(async (): Promise<string> => {
  void later(arrivesAfter * 1000).then(() => made.push('a comment'));
  throw connectionError;
});
const read = jest.fn(async () => {
  if (isLineBroken) throw connectionError;
  return [...made];
});
const find = (now: string[]) => now.at(0);
const make = () => once({ send, read, find }).catch((failure: unknown) => failure);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  send.mockClear();
  made = [];
  isLineBroken = false;
  arrivesAfter = 20;
});

it('is made once, though it is asked for again while the server still works on it', async () => {
  const presses = Promise.all([make(), make()]);
  await seconds(10);
  expect(isSought.value).toBe(true);
  await seconds(15);
  expect(await presses).toEqual(['a comment', 'a comment']);
  expect(send).toHaveBeenCalledTimes(1);
  expect(isSought.value).toBe(false);
});

it.each([
  { how: 'has not arrived', lineIsBack: 10, end: notArrived },
  { how: 'cannot be looked for', lineIsBack: Infinity, end: notConfirmed },
])('tells in time that it $how', async ({ lineIsBack, end }) => {
  arrivesAfter = 1000;
  const outcome = make();
  await seconds(1);
  isLineBroken = true;
  await seconds(10);
  isLineBroken = lineIsBack > 10;
  await seconds(20);
  expect(await outcome).toBe(end);
});

it('does not look for what was refused, nor keeps anybody from signing in again', async () => {
  const refusal = new ApiError('refused', { message: 'Your balance does not cover this payment.' });
  send.mockRejectedValueOnce(refusal);
  expect(await make()).toBe(refusal);

  const outcome = make();
  await seconds(1);
  read.mockRejectedValueOnce(new ApiError('sessionOver'));
  await seconds(2);
  expect(await outcome).toBe(notConfirmed);
});
