import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { InfiniteList, type ListKeys } from '../lists/infiniteList';
import type { Review, ReviewRate, Writer } from '../records/writer';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The customer has blocked or unblocked a writer. */
    'writers:BLOCKED': [];
    'writers:FAVOURITE': [];
  }
}

type BlockAction = 'block-executor' | 'unblock-executor';

export interface NotInvitedOrder {
  id: number;
  topic: string;
  invited: boolean;
  is_language_matched: boolean;
}

const PAGE_SIZE = 20;

/** The directory of writers and what customers think of them. */
export const Writers = {
  /** `external_api` reads it for a guest, who can neither sort nor filter. */
  getWriters: (keys: ListKeys = {}) =>
    keys.external_api === true
      ? new InfiniteList<Writer>('/writers/external/app/', { external_api: true })
      : new InfiniteList<Writer>('/writers/', { ...keys, limit: PAGE_SIZE }),

  /** The writers who can be invited to an order. */
  getOrderWriters: (orderId: number, keys: ListKeys = {}) =>
    new InfiniteList<Writer>(path`/order/customer/${orderId}/writers/`, keys),

  getOrderWritersFavorite: (orderId: number, keys: ListKeys = {}) =>
    new InfiniteList<Writer>(path`/order/customer/${orderId}/writers/favourite/`, keys),

  /** `external` reads them for a guest. */
  getReviewExecutors: (writer: number, comments_on_top: boolean, external = false) =>
    new InfiniteList<Review>(
      external ? '/writers/external/app/reviews/' : '/order/reviews/executor/',
      { writer, comments_on_top },
    ),

  /** How often each rating was given, by the rating. */
  getReviewRates: (writer: number) =>
    HttpClient.get<{ rates: Record<string, ReviewRate> }>('/order/reviews/executor/rates/', {
      writer,
    }),

  writerFavourite: (writer_id: number, to_favourite: boolean) =>
    HttpClient.put('/customers/favourite-executor/', { writer_id, to_favourite }),

  blockWriter: (executor: number, action: BlockAction) =>
    HttpClient.post(path`/customers/${action}/`, { executor }),

  /** The customer's open orders to which the writer can still be invited. */
  getOrdersNotInvited: (writer: number) =>
    HttpClient.get<{ objects: NotInvitedOrder[] }>('/order/customer/not_invited/', { writer }),
};
