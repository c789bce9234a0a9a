import type { Routes } from '@/core/navigation';
import { Orders } from '@/orders/Orders';
import type { Ended } from './useEnding';

/** From so many per cent on an early end counts as a completed order. */
const COMPLETED_FROM = 70;

interface End extends Pick<Routes['EndContractCancelScreen'], 'order' | 'percent' | 'reason'> {
  comment: string;
  /** What a customer shows the reason with. */
  files: readonly number[];
  /** The writer has delivered nothing final, and that is known. */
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
