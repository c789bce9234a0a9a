import type { Order } from '@/core/records/order';
import { orderEvents } from './orderEvents';
import { bidRequests } from './service/bids';
import { contractRequests } from './service/contracts';
import { detailRequests } from './service/details';
import { directoryTitles } from './service/directoryTitles';
import { draftRequests } from './service/drafts';
import { fileRequests } from './service/files';
import { hiringRequests } from './service/hiring';
import { listRequests } from './service/lists';
import { reviewRequests } from './service/reviews';
import { standingRequests } from './service/standing';
import { orderVocabulary } from './service/vocabulary';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The list of that name has changed and is read again. */
    'orders:OPENED': [];
    'orders:DRAFTS': [];
    'orders:COMPLETED': [];
    'orders:AVAILABLE': [];
    'orders:BIDDING': [];
    /** The open order has changed on the server. */
    updateOrder: [];
    /** Fields that the open order takes over without being read again. */
    handleChanges: [fields: Partial<Order>];
    /** Covers the open order while something runs. */
    orderSpinner: [isShown: boolean];
    /** A deposit has ended that was made for a contract's funds, or for a bonus. */
    addFunds: [];
    addBonus: [];
    /** The order of a canceled contract may be offered again. */
    checkCanBeResubmit: [];
    /** The order screen goes on with the order that was made from its own. */
    hired: [orderId: number];
  }
}

/** Everything that the order features ask of the server, and their words for what it answers. */
export const Orders = {
  ...orderVocabulary,
  ...directoryTitles,
  ...listRequests,
  ...draftRequests,
  ...detailRequests,
  ...fileRequests,
  ...bidRequests,
  ...hiringRequests,
  ...contractRequests,
  ...reviewRequests,
  ...standingRequests,
  ...orderEvents,
};
