import type { RemoteBanner } from '@/core/settings/remoteConfigDefaults';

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

/** An entry of the add-on catalogue. */
export interface VasFeature {
  id: number;
  name: string;
  description: string;
  /** Cents. */
  default_value: number;
  /** Comes with every order; the customer does not choose it. */
  is_benefit: boolean;
}

export interface OrderFormParams {
  vasList?: VasFeature[];
  bannerInfo: Record<string, RemoteBanner>;
  draftDefault: OrderDraftDefaults;
}
