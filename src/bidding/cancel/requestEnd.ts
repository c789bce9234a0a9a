import type { Routes } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import type { Ended } from './useEnding';

/** From this percentage on, a contract that ends early counts as completed. */
const COMPLETED_FROM = 70;

interface End extends Pick<Routes['EndContractCancelScreen'], 'order' | 'percent' | 'reason'> {
  comment: string;
  /** Files that a customer adds as evidence. */
  files: readonly number[];
  /** The user knows that the writer has not delivered final files. */
  confirmed: boolean;
  isCustomer: boolean;
}

/** The request that ends a contract: only a customer says how much the writer gets. */
export async function requestEnd(end: End): Promise<Ended | undefined> {
  const { order, percent = 0, reason, comment, files, confirmed, isCustomer } = end;
  if (!isCustomer) {
    return Orders.contractCancel(order.id, undefined, undefined, reason.id, comment);
  }
  const type = Number(reason.value);
  if (percent < COMPLETED_FROM) {
    return Orders.contractCancel(order.id, percent, confirmed, type, comment, files);
  }
  await Orders.contractFinish(order.id, percent, confirmed, type, comment, files);
  return undefined;
}

/** Whether the contract has ended in this way, and was not ended by the other side. */
export function isOwnEnd(
  order: Order,
  { percent, isCustomer }: Pick<End, 'percent' | 'isCustomer'>,
) {
  const { status, contract, canceled_by, last_cancellation } = order;
  if (status !== 'CANCELED' && status !== 'COMPLETED') return false;
  if (!isCustomer) return canceled_by === 'executor';
  const isOwn = last_cancellation?.canceled_by_role_type === 'customer';
  return isOwn && contract?.paid_percent === percent;
}
