import type { Order } from '../records/order';
import { directoryTitles } from './directoryTitles';
import { orderTracking } from './orderTracking';
import { bidRequests } from './requests/bids';
import { contractRequests } from './requests/contracts';
import { detailRequests } from './requests/details';
import { draftRequests } from './requests/drafts';
import { fileRequests } from './requests/files';
import { hiringRequests } from './requests/hiring';
import { listRequests } from './requests/lists';
import { reviewRequests } from './requests/reviews';
import { standingRequests } from './requests/standing';
import { orderVocabulary } from './vocabulary';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The list of that name has changed and is read again. */
    'orders:OPENED': [];
    'orders:DRAFTS': [];
    'orders:COMPLETED': [];
    'orders:AVAILABLE': [];
    'orders:BIDDING': [];
    /** An order has changed on the server. Screens that show it read it again. */
    updateOrder: [orderId: number];
    /** Fields that an open order takes over without being read again. */
    handleChanges: [fields: Partial<Order> & Pick<Order, 'id'>];
    /** The user has seen the latest state of an order on its screen. */
    orderSeen: [order: Order];
    /** The order of a canceled contract may be offered again. */
    checkCanBeResubmit: [orderId: number];
    /** The order on the screen was resubmitted as this new order, which is shown in its place. */
    hired: [orderId: number];
  }
}

/** All requests about orders, and the texts for what the server replies. */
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
  ...orderTracking,
};
