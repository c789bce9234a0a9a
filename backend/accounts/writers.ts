import type { PublicProfile } from '@/core/records/account';
import type { Writer } from '@/core/records/writer';
import type { Account } from '../records/account';
import type { World } from '../server/world';
import { profileOf } from './account';
import { workOf } from './stats';

/** How a writer is marked for the viewer, who is null for a guest. */
function marksOf(viewer: Account | null, { user }: Account) {
  return {
    is_favourite: viewer?.favouriteWriters.includes(user.id) ?? false,
    is_blocked: viewer?.blockedWriters.includes(user.id) ?? false,
    suspended: user.state === 'suspended',
    actions: { can_add_to_favourite: viewer?.user.role === 'customer' },
  };
}

/** A profile as others see it: how the writer's chats were rated is shown only to the writer. */
export function profileFor(world: World, viewer: Account | null, account: Account): PublicProfile {
  const profile = profileOf(world, account);
  const { invites, orders } = world.state;
  const own = new Set(orders.flatMap((row) => (row.customerId === viewer?.user.id ? row.id : [])));
  const invited = invites.some(
    ({ writerId, state, order_id }) =>
      writerId === account.user.id && state === 'OPENED' && own.has(order_id),
  );
  return { ...profile, ...marksOf(viewer, account), invited, customer_satisfaction: null };
}

export function writerFor(world: World, viewer: Account | null, account: Account): Writer {
  const { user, profile } = account;
  const { stats, orders_by_subjects } = workOf(world, account);
  return {
    id: user.id,
    nickname: profile.nickname,
    avatar: profile.avatar,
    is_online: profile.is_online ?? false,
    is_online_date_modified: profile.is_online_date_modified ?? null,
    score: profile.score ?? null,
    short_about: profile.short_about ?? '',
    orders_by_subjects,
    stats,
    ...marksOf(viewer, account),
    state: user.state,
  };
}
