import type { OrderBid } from '@/core/records/bid';
import type { Account } from '../records/account';
import type { Bid } from '../records/bid';
import { notFound } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { writerFor } from '../writers/writers';

/** A bid as the customer of its order sees it. */
export function bidFor(viewer: Account, world: World, { writerId, ...bid }: Bid): OrderBid {
  const writer = accountById(world, writerId) ?? notFound('This writer');
  return { ...bid, executor: writerFor(viewer, writer) };
}
