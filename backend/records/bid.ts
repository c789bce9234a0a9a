import type { OrderBid } from '@/core/records/bid';

/** A bid as it is kept; whoever reads it gets the writer's card with it. */
export interface Bid extends Omit<OrderBid, 'executor'> {
  order_id: number;
  writerId: number;
}
