import type { Order } from '../../records/order';
import type { VasFeature } from '../../records/vasFeature';
import type { RemoteBanner } from '../../settings/remoteConfigDefaults';

/** The values that a new order starts from. */
export interface OrderDraftDefaults {
  deadline: Date;
  language: number;
  level: number;
  product: number;
  quantity: number;
  space: number;
  service: number;
  words_count: number;
}

export interface OrderFormParams {
  /** A draft to go on with. */
  draftOrder?: Order;
  /** The id of a writer to invite to the new order. */
  writer?: number;
  vasList?: VasFeature[];
  bannerInfo: Record<string, RemoteBanner>;
}
