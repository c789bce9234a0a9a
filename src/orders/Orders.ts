import { HttpClient } from '@/core/httpClient';
import type { VasFeature } from '@/order_form/orderFormParams';

/** The requests of the order features. */
export const Orders = {
  /** The add-on catalogue. */
  getVAS: () => HttpClient.get<{ objects: VasFeature[] }>('/features/vas/'),
};
