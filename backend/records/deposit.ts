import type { Transaction } from '@/core/records/billing';

/** What the bank does with a card. */
export type CardOutcome = 'paid' | 'declined' | 'secure' | 'resign' | 'pending' | 'silent';

/** A deposit on its way through a card gateway. */
export interface Deposit {
  userId: number;
  /** The gateway that settles it; phone wallets go through one as well. */
  gateway: string;
  transaction: Transaction;
  /** The key in the addresses of the gateway's pages for this deposit. */
  session: string;
  /** How the bank will treat the card; missing until a card is chosen. */
  cardOutcome?: CardOutcome;
  /** The bank has been asked for the money, and may have it on the way. */
  isCharged: boolean;
  /** The bank waits for the customer's signature. */
  isUnsigned: boolean;
  /** The customer's phone has heard how it ended. */
  isTold: boolean;
}
