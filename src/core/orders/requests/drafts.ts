import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import type { Order } from '../../records/order';
import type {
  AssignmentTypeDetails,
  DraftFields,
  DraftPrice,
  OrderDraft,
} from '../../records/orderDraft';
import type { VasFeature } from '../../records/vasFeature';

/** Drafts of orders and what they will cost. */
export const draftRequests = {
  /** `front_order_id` names the order of somebody who had no account yet. */
  createOrder: (draft: OrderDraft & { front_order_id?: string }) =>
    HttpClient.post<Pick<Order, 'id'>>('/order/draft/create/', draft),

  updateDraft: async (changes: DraftFields, id: number) =>
    HttpClient.patch<Order>(path`/order/draft/update/${id}/`, changes),

  discardDraft: async (id: number) => HttpClient.delete(path`/order/draft/discard/${id}/`),

  /** Offers a draft to the writers. */
  placeOrder: async (id: number) => HttpClient.put<Order>(path`/order/bidding/create/${id}/`),

  /** A new draft with the values of an order. */
  similarOrder: async (id: number) => HttpClient.post<Order>(path`/order/${id}/duplicate/`),

  getDraftPrice: (draft: OrderDraft) => HttpClient.post<DraftPrice>('/order/get_price/', draft),

  /** For guests. The address holds no texts: they do not change the price and may be long. */
  getPricingCalculate(values: OrderDraft) {
    const priced = { ...values, topic: undefined, description: undefined };
    return HttpClient.get<DraftPrice>('/pricing/calculate/', { ...priced, p_id: '1' });
  },

  /** The add-on catalogue. */
  getVAS: () => HttpClient.get<{ objects: VasFeature[] }>('/features/vas/'),

  /** `external` asks for a guest. */
  checkAssignmentType: (product_id: number, external = false) =>
    HttpClient.get<AssignmentTypeDetails>(
      external ? '/directory/external/fields-details/' : '/directory/fields-details/',
      { product_id },
    ),

  checkPromocode: (promocode: string) =>
    HttpClient.get<{ promocode: string }>('/promocode/check/', { promocode }),
};
