import { ApiError, connectionError } from '../http/apiError';
import { later } from '../later';
import { notArrived, notConfirmed, sendOnce } from './sendOnce';
import { isCheckingLostReply, sendOnceBlocking } from './sendOnceBlocking';

/** What the server has made. It appears here `arrivesAfter` seconds after it was sent. */
let made: string[];
let line: 'fine' | 'broken' | 'silent';
let arrivesAfter: number;
/** How many seconds after the sending the phone stops waiting for a reply. */
let lostAfter: number;
const send = jest.fn(async (): Promise<string> => {
  void later(arrivesAfter * 1000).then(() => made.push('a comment'));
  await later(lostAfter * 1000);
  throw connectionError;
});
const read = jest.fn(async () => {
  if (line === 'broken') throw connectionError;
  if (line === 'silent') await new Promise(() => {});
  return [...made];
});
const find = (now: string[]) => now.at(0);
const make = () => sendOnceBlocking({ send, read, find }).catch((failure: unknown) => failure);
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
  send.mockClear();
  made = [];
  line = 'fine';
  arrivesAfter = 20;
  lostAfter = 0;
});

it('is made once, though it is asked for again while the server still works on it', async () => {
  const presses = Promise.all([make(), make()]);
  await seconds(10);
  expect(isCheckingLostReply.value).toBe(true);
  await seconds(15);
  expect(await presses).toEqual(['a comment', 'a comment']);
  expect(send).toHaveBeenCalledTimes(1);
  expect(isCheckingLostReply.value).toBe(false);
});

it('what `sendOnce` creates neither covers the screen nor delays a payment', async () => {
  void sendOnce({ send, read, find });
  await seconds(10);
  expect(isCheckingLostReply.value).toBe(false);
  expect(await sendOnceBlocking({ send: async () => 'a payment', read, find })).toBe('a payment');
});

it.each([
  { how: 'has not arrived', lineIsBack: 10, end: notArrived },
  { how: 'cannot be looked for', lineIsBack: Infinity, end: notConfirmed },
])('tells in time that it $how', async ({ lineIsBack, end }) => {
  arrivesAfter = 1000;
  const outcome = make();
  await seconds(1);
  line = 'broken';
  await seconds(10);
  if (lineIsBack === 10) line = 'fine';
  await seconds(20);
  expect(await outcome).toBe(end);
});

it.each([
  ['is found though the server needs 34 s', 'fine', 'a comment'],
  ['is reported as not confirmed when the line stays silent', 'silent', notConfirmed],
] as const)('%s, within 40 s', async (_what, lineThen, end) => {
  arrivesAfter = 34;
  lostAfter = 30;
  const outcome = make();
  await seconds(1);
  line = lineThen;
  await seconds(39);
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
