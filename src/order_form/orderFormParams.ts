/*
 * Types for the form's route params: one starting value for each field of a new order, next to the
 * optional add-on catalogue and the banners keyed by string.
 */
import type { RemoteBanner } from '@/core/settings/remoteConfigDefaults';
import type { VasFeature } from '@/core/records/vasFeature';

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
  vasList?: VasFeature[];
  bannerInfo: Record<string, RemoteBanner>;
  draftDefault: OrderDraftDefaults;
}
