import { InfiniteList } from '../lists/infiniteList';
import { readPage } from '../lists/pages';
import { onFrames } from '../live/onFrames';
import type { Subscribable } from '../live/subject';
import type {
  PaymentAccount,
  RefundRequest,
  Transaction,
  WithdrawRequest,
} from '../records/billing';
import type { StreamName, StreamPayloads } from '../records/frames';
import { translate } from '../texts';
import { cardRequests } from './cards';
import { depositRequests } from './deposits';
import { money } from './money';
import { payoutAccountRequests } from './payouts';
import { transferRequests } from './transfers';

/** The money lists and their rows. */
export interface BillingItems {
  transactions: Transaction;
  'refund/customer': RefundRequest;
  'withdraw/executor': WithdrawRequest;
  'payment-accounts': PaymentAccount;
}

/** Further fields of the money lists, beside their rows. */
interface ListFacts extends Record<keyof BillingItems, unknown> {
  'payment-accounts': { actions: { can_add: boolean } };
}

/** Enough rows to include what was requested a moment ago. */
const LATEST = { skip: 0, limit: 20 };

/** Converts amounts of money, and holds the requests about money. */
export const Billing = {
  ...money,
  ...depositRequests,
  ...cardRequests,
  ...payoutAccountRequests,
  ...transferRequests,

  getItems: <Kind extends keyof BillingItems>(kind: Kind, filter?: Record<string, unknown>) =>
    new InfiniteList<BillingItems[Kind], ListFacts[Kind]>(`/billing/${kind}/`, filter),

  /** The first rows of a money list as they stand now. */
  latest: async <Kind extends keyof BillingItems>(kind: Kind) =>
    (await readPage<BillingItems[Kind], unknown>(`/billing/${kind}/`, LATEST)).rows,

  /** The label of a transaction's state; a state without one has nothing. */
  transactionsState(state: string) {
    switch (state) {
      case 'success':
        return translate('TRANSACTION.STATUS_SUCCESSFUL');
      case 'pending':
        return translate('TRANSACTION.STATUS_PENDING');
      case 'failed':
      case 'error':
        return translate('TRANSACTION.STATUS_FAILED');
      default:
        return undefined;
    }
  },

  /** The payloads of one stream of the websocket, such as "deposit_request". */
  wsCallback: <Name extends StreamName>(streamName: Name): Subscribable<StreamPayloads[Name]> => ({
    subscribe: (listener) => onFrames(streamName, listener),
  }),
};
