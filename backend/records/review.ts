import type { Review } from '@/core/records/writer';

export interface ReviewRow extends Review {
  writerId: number;
  /** Missing for work from before the oldest order in `state.orders`. */
  orderId?: number;
}
