import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { InfiniteList } from '../../lists/infiniteList';
import type { BidBadges, HirePreview, HireResult, OrderBid } from '../../records/bid';

interface BidActionReplies {
  approve: HireResult;
  decline: OrderBid;
  undecline: OrderBid;
}

const PAGE_SIZE = 20;

/** How a customer finds the writer of an order: invites, shortlists, declines, hires. */
export const hiringRequests = {
  /** Takes `ordering` before `shortlisted`, unlike the list of bids. */
  getInvintations: async (
    orderId: number,
    limit = PAGE_SIZE,
    skip = 0,
    ordering = 'rating',
    shortlisted?: boolean,
  ) =>
    HttpClient.get<{ objects: OrderBid[]; badges: BidBadges }>(
      path`/order/bid/${orderId}/invites/`,
      { limit, skip, shortlisted, ordering },
    ),

  getInvintationsSearch: (orderId: number, ordering = 'rating') =>
    new InfiniteList<OrderBid, { badges: BidBadges }>(path`/order/bid/${orderId}/invites/`, {
      shortlisted: false,
      ordering,
    }),

  autoInviteWriterToOrder: async (orderId: number, executor: number) =>
    HttpClient.post(path`/order/bid/${orderId}/invite/`, { executor }),

  bidInvite: async (orderId: number, executor: number, action: 'invite' | 'uninvite') =>
    HttpClient.post(path`/order/bid/${orderId}/${action}/`, { executor }),

  /** Invites one writer to several orders. */
  bidInviteMore: (executor: number, orders: number[]) =>
    HttpClient.post('/order/bid/invite_more/', { executor, orders }),

  /** Puts a bid on the customer's shortlist, or takes it off. */
  shortlistWriter: async (bidId: number, action: 'do_shortlisted' | 'remove_shortlisted') =>
    HttpClient.post<{ shortlisted: boolean }>(path`/order/customer/${bidId}/${action}/`),

  /** Asks the writer to confirm a bid after the order has changed. */
  notifyWriter: async (bidId: number) => HttpClient.post(path`/order/bid/${bidId}/confirm_notify/`),

  getApproveData: async (bidId: number) =>
    HttpClient.get<HirePreview>(path`/order/bid/${bidId}/approve/`),

  /** "approve" hires the writer. */
  handleBidAction: async <Action extends keyof BidActionReplies>(
    bidId: number,
    action: Action,
    body?: object,
  ) =>
    action === 'approve'
      ? HttpClient.put<BidActionReplies[Action]>(path`/order/bid/${bidId}/approve/`)
      : HttpClient.post<BidActionReplies[Action]>(path`/order/bid/${bidId}/${action}/`, body),
};
