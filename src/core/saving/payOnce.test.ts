import { later } from '../later';
import { Storage } from '../storage';
import type * as PayModule from './payOnce';

it('asks before it pays again what went through after the app was closed', async () => {
  jest.useFakeTimers();
  const paid: { id: number }[] = [];
  const arrive = async () => {
    await later(20_000);
    return paid.push({ id: paid.length });
  };
  const send = jest.fn(arrive);
  const askToPayAgain = jest.fn(async () => false);
  const pay = async () => {
    const { payOnce }: typeof PayModule = require('./payOnce');
    const payment = payOnce({
      paymentKey: 'a tip',
      send,
      read: async () => [...paid],
      find: (now, before) => now.at(before.length),
      askToPayAgain,
    });
    await jest.advanceTimersByTimeAsync(20_000);
    return payment;
  };
  /** Restarts the app: only what it has stored is left. */
  const restart = async () => {
    jest.resetModules();
    jest.doMock('../storage', () => ({ Storage }));
    const { recallPayments }: typeof PayModule = require('./payOnce');
    await recallPayments();
  };

  const payAndClose = async () => {
    send.mockImplementationOnce(async () => {
      void arrive();
      return new Promise(() => {});
    });
    void pay();
    await jest.advanceTimersByTimeAsync(0);
    await restart();
  };

  await payAndClose();
  expect(await pay()).toEqual({ id: 0 });
  expect(send).toHaveBeenCalledTimes(1);

  askToPayAgain.mockResolvedValueOnce(true);
  expect([await pay(), await pay()]).toEqual([2, 3]);
  expect(askToPayAgain).toHaveBeenCalledTimes(2);

  await payAndClose();
  await jest.advanceTimersByTimeAsync(300_000);
  expect(await pay()).toBe(5);
  expect(askToPayAgain).toHaveBeenCalledTimes(2);
});
