import type { Review } from '@/core/records/writer';

export interface ReviewRow extends Review {
  writerId: number;
  /** None for work that was done before the orders kept here. */
  orderId?: number;
}
