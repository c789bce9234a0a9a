import type { Transaction } from '@/core/records/billing';

/** A deposit on its way through a card gateway. */
export interface Deposit {
  userId: number;
  /** The gateway that settles it; phone wallets go through one as well. */
  gateway: string;
  transaction: Transaction;
}
