import { Auth } from '../../auth';
import { Billing } from '../../billing';
import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { InfiniteList } from '../../lists/infiniteList';
import type { BidBadges, OrderBid } from '../../records/bid';
import type { BidReason, DeclineType } from '../../records/contract';

interface BidPage {
  objects: OrderBid[];
  badges: BidBadges;
}

const PAGE_SIZE = 20;

/** The offers of writers. Prices are given in dollars and travel in cents. */
export const bidRequests = {
  getBids: async (
    orderId: number,
    limit = PAGE_SIZE,
    skip = 0,
    shortlisted?: boolean,
    ordering = 'rating',
  ) =>
    HttpClient.get<BidPage>(path`/order/customer/${orderId}/bids/`, {
      limit,
      skip,
      shortlisted,
      ordering,
    }),

  getBidsSearch: (orderId: number, shortlisted?: boolean, ordering?: string) =>
    new InfiniteList<OrderBid, Pick<BidPage, 'badges'>>(path`/order/customer/${orderId}/bids/`, {
      shortlisted,
      ordering,
    }),

  placeBid: async (orderId: number, dollars: number | string, g_recaptcha_response?: string) =>
    HttpClient.post(path`/order/bid/${orderId}/create/`, {
      price: Billing.toAmount(dollars),
      g_recaptcha_response,
    }),

  changeBid: async (bidId: number, dollars: number | string, reason: string) =>
    HttpClient.patch(path`/order/bid/${bidId}/edit/?version=2`, {
      price: Billing.toAmount(dollars),
      reason,
    }),

  confirmBid: async (bidId: number, dollars: number | string) =>
    HttpClient.post(path`/order/bid/${bidId}/confirm/`, { price: Billing.toAmount(dollars) }),

  cancelBid: async (bidId: number, action: 'cancel', body: { reason: number; comment?: string }) =>
    HttpClient.post(path`/order/bid/${bidId}/${action}/?version=2`, body),

  /** Takes the cancellation of a bid back. */
  resubmitBid: async (bidId: number) => HttpClient.post(path`/order/bid/${bidId}/uncancel/`),

  resubmitBidOrder: async (bidId: number) =>
    HttpClient.post(path`/order/bid/${bidId}/resubmit_order/`),

  /** A writer turns an invitation to an order down. */
  declineBid: async (
    orderId: number,
    decline_reason_code: DeclineType['value'],
    decline_reason: string | null = null,
  ) =>
    HttpClient.post(path`/order/bid/${orderId}/decline-invite/`, {
      decline_reason_code,
      decline_reason,
      executor: Auth.currentUserValue?.id,
    }),

  declineTypes: () => HttpClient.get<DeclineType[]>('/order/bid/decline-invite-codes/'),

  getBidCanceledTypes: () => HttpClient.get<{ objects: BidReason[] }>('/order/bid/cancel-types/'),

  getBidEditTypes: () => HttpClient.get<{ objects: BidReason[] }>('/order/bid/price-edit-types/'),
};
