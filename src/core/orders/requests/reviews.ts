import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';

/** What a customer writes about the hired writer. */
export const reviewRequests = {
  createReview: (order: number, rate_value: number, comment: string) =>
    HttpClient.post('/order/reviews/create/', { order, rate_value, comment }),

  editRate: async (id: number, rate_value: number, comment: string) =>
    HttpClient.patch(path`/order/reviews/${id}/edit/`, { rate_value, comment }),

  editComment: async (id: number, comment: string) =>
    HttpClient.patch(path`/order/reviews/${id}/comment/`, { comment }),

  deleteReview: async (id: number) => HttpClient.delete(path`/order/reviews/${id}/`),
};
