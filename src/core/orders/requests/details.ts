import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { InfiniteList } from '../../lists/infiniteList';
import type { FundsCheck } from '../../records/contract';
import type { DescriptionComment, Order } from '../../records/order';

const COMMENTS_PER_PAGE = 300;

/** What a customer changes on an order that is placed. Money is cents. */
export const detailRequests = {
  /** Sets the budget of an order whose price the customer proposes. */
  updateManualPrice: async (id: number, body: { price: number }) =>
    HttpClient.post<{ price: number }>(path`/order/${id}/set-price-manually/`, body),

  getExtraPrice: async (id: number, body: { quantity: number }) =>
    HttpClient.post<{ price: number }>(path`/order/${id}/extra-quantity/get-price/`, body),

  checkQuantity: async (id: number, body: { amount: number }) =>
    HttpClient.post<FundsCheck>(path`/order/${id}/contract/add-quantity/check/?version=2`, body),

  /** Resolves with the fields of the order that have changed. */
  addQuantity: async (id: number, body: { quantity: number }) =>
    HttpClient.post<Partial<Order>>(path`/order/${id}/contract/add-quantity/?version=2`, body),

  extendDeadline: async (id: number, body: { initial_deadline: string }) =>
    HttpClient.post(path`/order/deadline/${id}/`, body),

  getOrderComments: (id: number) =>
    new InfiniteList<DescriptionComment>(path`/comments/description/${id}/list/`, {
      limit: COMMENTS_PER_PAGE,
    }),

  addComment: (order: number, text: string) =>
    HttpClient.post('/comments/description/create/', { order, text }),
};
