import type { OrderBid } from '@/core/records/bid';
import type { Writer } from '@/core/records/writer';
import type { Account } from './account';
import { notFound } from './refusal';
import { accountById, type World } from './world';

/** A bid as it is kept; whoever reads it gets the writer's card with it. */
export interface Bid extends Omit<OrderBid, 'executor'> {
  order_id: number;
  writerId: number;
}

export function writerOf({ user, profile }: Account): Writer {
  return {
    id: user.id,
    nickname: profile.nickname,
    avatar: profile.avatar,
    is_online: profile.is_online ?? false,
    is_online_date_modified: profile.is_online_date_modified ?? null,
    is_blocked: profile.is_blocked ?? false,
    is_favourite: profile.is_favourite ?? false,
    score: profile.score ?? null,
    suspended: user.state === 'suspended',
    short_about: profile.short_about ?? '',
    orders_by_subjects: profile.orders_by_subjects ?? [],
    stats: { orders_completed_total: 0, orders_completed_percent: 0, ...profile.stats },
    actions: { can_add_to_favourite: true },
  };
}

export function bidOf(world: World, { writerId, ...bid }: Bid): OrderBid {
  return { ...bid, executor: writerOf(accountById(world, writerId) ?? notFound('This writer')) };
}
