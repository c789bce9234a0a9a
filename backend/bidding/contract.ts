import { orderFiles } from '../files/orderFiles';
import { balanceOf } from '../money/balance';
import { contractFigures, heldFor } from '../money/contractFigures';
import { notify } from '../notifications/notify';
import { announceOrder } from '../orders/announce';
import { reasonOf } from '../orders/cancellation';
import { setStatus } from '../orders/changes';
import { moveMoney } from '../orders/moveMoney';
import type { Account } from '../records/account';
import type { ContractRow } from '../records/contract';
import type { CancellationRow, OrderRow } from '../records/order';
import { refuse, refuseField } from '../server/refusal';
import { accountById, type World } from '../server/world';

/** An order that somebody was hired for. */
export type Hired = OrderRow & { contract: ContractRow };

const FINAL = 'Final';

/** A payment must be confirmed when the writer has not delivered any files. */
export function checkDelivery(world: World, { id }: Hired, isEnd: boolean, confirmed: boolean) {
  const files = orderFiles(world, id, 'executor');
  const isDelivered = isEnd
    ? files.some(({ document_type }) => document_type === FINAL)
    : files.length > 0;
  if (isDelivered || confirmed) return;
  refuse(
    'UNABLE_TO_RELEASE_PAYMENT',
    isEnd
      ? 'Writer has not uploaded final file(s) to the order.'
      : 'Writer has not uploaded any files to the order yet.',
  );
}

/** Less than was released already cannot be chosen. */
export function checkPercent({ contract }: Hired, percent: number): void {
  const { paid_percent } = contractFigures(contract);
  if (percent < paid_percent) {
    refuseField('percent', `${paid_percent}% of the contract are already released.`);
  }
}

/** Releases the contract up to a percentage. */
function releaseUpTo(world: World, order: Hired, percent: number): void {
  const { total, paid } = contractFigures(order.contract);
  const amount = Math.round((total * percent) / 100) - paid;
  if (amount > 0) moveMoney(world, order, 'release', amount);
}

interface End {
  by: Account;
  status: 'COMPLETED' | 'CANCELED';
  cancellation: CancellationRow | null;
}

/** Ends the contract; what was not released goes back to the customer. */
function endContract(world: World, order: Hired, { by, status, cancellation }: End): void {
  const rest = heldFor(order.contract);
  if (rest > 0) moveMoney(world, order, 'refund', rest);
  order.contract.completed = new Date().toISOString();
  order.cancellation = cancellation;
  setStatus(order, by, status);
  announceOrder(world, order);
}

function notifyOther(
  world: World,
  { id, topic, customerId, contract }: Hired,
  by: Account,
  template: string,
  params: Record<string, string | number>,
): void {
  const other = by.user.id === customerId ? contract.writerId : customerId;
  const account = accountById(world, other);
  if (!account) return;
  notify(world, account, template, { order_id: id, order_topic: topic ?? '', ...params });
}

/** Pays a part of the contract, which goes on. */
export function release(world: World, order: Hired, customer: Account, percent: number): void {
  releaseUpTo(world, order, percent);
  notifyOther(world, order, customer, 'COMPENSATION_FOR_ORDER', { percent });
  announceOrder(world, order);
}

/** Completes the order. A customer who pays less than everything has to give a reason. */
export function complete(
  world: World,
  order: Hired,
  customer: Account,
  percent: number,
  cancellation: CancellationRow | null = null,
): void {
  releaseUpTo(world, order, percent);
  endContract(world, order, { by: customer, status: 'COMPLETED', cancellation });
  notifyOther(world, order, customer, 'COMPENSATION_AND_CLOSED_FOR_ORDER', { percent });
}

/** Ends the contract early; a customer may still pay for what was done. */
export function cancel(
  world: World,
  order: Hired,
  by: Account,
  cancellation: CancellationRow,
  percent?: number,
): void {
  if (percent !== undefined) releaseUpTo(world, order, percent);
  endContract(world, order, { by, status: 'CANCELED', cancellation });
  const isCustomer = by.user.id === order.customerId;
  const template = isCustomer ? 'CUSTOMER_CONTRACT_CANCELED' : 'WRITER_CONTRACT_CANCELED';
  const role = isCustomer ? 'customer' : 'writer';
  notifyOther(world, order, by, template, { role, reason: reasonOf(cancellation) });
}

/** Reopens a contract at the point where it ended. The customer pays again what was refunded. */
export function reopen(world: World, order: Hired, by: Account): void {
  const { remaining, bonus } = contractFigures(order.contract);
  if (order.locked) refuse('order_locked', 'This order is locked.');
  if (order.resubmittedAs !== null) {
    refuse('order_resubmitted', 'This order was placed again for another writer.');
  }
  if (bonus > 0) refuse('has_bonus', 'An order with a tip cannot be opened again.');
  const customer = accountById(world, order.customerId);
  if (customer && balanceOf(customer) < remaining) {
    refuse(
      'not_enough_funds',
      by === customer
        ? 'Your balance does not cover the amount of this order.'
        : 'The customer’s balance does not cover this order any more.',
    );
  }
  if (remaining > 0) moveMoney(world, order, 'reopening', remaining);
  order.contract.completed = null;
  order.cancellation = null;
  setStatus(order, by, 'IN_PROGRESS');
  announceOrder(world, order);
}
