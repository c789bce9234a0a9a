import type { OrderBid } from '@/core/records/bid';
import type { Account } from '../accounts/account';
import { notFound } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { writerFor } from '../writers/writers';

/** A bid as it is kept; whoever reads it gets the writer's card with it. */
export interface Bid extends Omit<OrderBid, 'executor'> {
  order_id: number;
  writerId: number;
}

/** A bid as the customer of its order sees it. */
export function bidFor(viewer: Account, world: World, { writerId, ...bid }: Bid): OrderBid {
  const writer = accountById(world, writerId) ?? notFound('This writer');
  return { ...bid, executor: writerFor(viewer, writer) };
}
