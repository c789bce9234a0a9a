import type { CrmMember } from '@/core/records/chat';
import type { OrderRow } from '../records/order';
import { MANAGER_ID } from '../records/people';
import type { ChatRow } from '../records/talk';
import { accountById, isOnline, type World } from '../server/world';

const ROLES = { customer: 'Customer', writer: 'Writer', applicant: 'Applicant' };

/** Leads the interviews. */
const manager: CrmMember = { id: MANAGER_ID, nickname: 'Olivia Hart', role: 'Admin', avatar: null };

const system = { id: 0, nickname: 'Quorvel', role: 'System', avatar: null };

export const orderOf = (
  { state }: Pick<World, 'state'>,
  { orderId }: ChatRow,
): OrderRow | undefined => state.orders.find(({ id }) => id === orderId);

/** The ids of the two users of a chat. */
export function memberIds(world: World, chat: ChatRow): [number, number] {
  return [orderOf(world, chat)?.customerId ?? MANAGER_ID, chat.writerId];
}

export function memberOf(world: World, id: number | null): CrmMember {
  if (id === null) return system;
  const account = accountById(world, id);
  if (!account) return manager;
  const { nickname, avatar } = account.profile;
  return {
    id,
    nickname,
    avatar,
    role: ROLES[account.user.role],
    is_online: isOnline(world, account),
  };
}
