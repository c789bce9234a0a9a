import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';

export type DepositPurpose = 'bid' | 'funds' | 'bonus';

/** What a deposit is spent on once it has arrived. Empty when it only tops up the balance. */
export interface DepositAim {
  order_type?: DepositPurpose;
  order?: Order | number;
  /** The bid whose writer is hired. */
  bid?: OrderBid;
  /** Units that the order grows by. */
  editSize?: number;
  /** What they cost, in dollars. */
  extraPrice?: number;
  /** What is added to the contract or paid as a bonus; dollars, as typed. */
  extra?: string;
}

/** Picks these fields from a larger record. */
export function aimOf(record: DepositAim): DepositAim {
  const { order_type, order, bid, editSize, extraPrice, extra } = record;
  return { order_type, order, bid, editSize, extraPrice, extra };
}

export const orderIdOf = (order: Order | number | undefined) =>
  typeof order === 'object' ? order.id : order;
