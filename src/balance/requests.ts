import { Billing } from '@/core/billing';
import { makeChange, oneMore } from '@/core/saving/makeChange';

/** Refunds of customers and withdrawals of writers. Only one at a time can be open. */
export type RequestKind = 'refund/customer' | 'withdraw/executor';

const OPEN = /^(new|pending|processing)$/i;
const CLOSED = /^closed$/i;

export const requestMoney = (
  kind: RequestKind,
  cents: number,
  send: (cents: number) => Promise<unknown>,
) =>
  makeChange({
    about: kind,
    send: () => send(cents),
    read: () => Billing.latest(kind),
    isAdded: oneMore(({ state, request_amount }) => OPEN.test(state) && request_amount === cents),
  });

export const closeRequest = (
  kind: RequestKind,
  id: number,
  send: (id: number) => Promise<unknown>,
) =>
  makeChange({
    about: `${kind} ${id}`,
    send: () => send(id),
    read: () => Billing.latest(kind),
    isDone: (requests) => requests.some((row) => row.id === id && CLOSED.test(row.state)),
  });
