import type { Review } from '@/core/records/writer';

export interface ReviewRow extends Review {
  writerId: number;
}
