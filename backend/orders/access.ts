import type { FastifyRequest } from 'fastify';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import { notFound } from '../server/refusal';
import { accountById, type World } from '../server/world';

export const bidOf = ({ state }: World, writerId: number, orderId: number) =>
  state.bids.find((bid) => bid.writerId === writerId && bid.order_id === orderId);

export const inviteOf = ({ state }: World, writerId: number, orderId: number) =>
  state.invites.find((invite) => invite.writerId === writerId && invite.order_id === orderId);

export const hasBlocked = (world: World, { customerId }: OrderRow, writerId: number) =>
  accountById(world, customerId)?.blockedWriters.includes(writerId) ?? false;

/** Whether a customer or a writer may see the order at all. */
export function canSee(world: World, { user }: Account, row: OrderRow): boolean {
  if (user.role === 'customer') return row.customerId === user.id;
  if (row.status === 'DRAFT') return false;
  if (row.contract?.writerId === user.id || bidOf(world, user.id, row.id)) return true;
  if (row.status !== 'BIDDING' || hasBlocked(world, row, user.id)) return false;
  const invite = inviteOf(world, user.id, row.id);
  return !row.is_private || (invite !== undefined && invite.state !== 'CANCELED');
}

/** Somebody who may read the files, the chat and the contract of an order. */
export const isParty = ({ user }: Account, { customerId, contract }: OrderRow) =>
  customerId === user.id || contract?.writerId === user.id;

const named = ({ state }: World, id: unknown) =>
  state.orders.find((row) => String(row.id) === String(id));

const idIn = ({ params }: FastifyRequest): unknown => (params as { id: string }).id;

/** An order that the person may see; for anybody else there is none. */
export function visibleOrder(world: World, account: Account, id: unknown): OrderRow {
  const row = named(world, id);
  return row && canSee(world, account, row) ? row : notFound('This order');
}

/** The order that the path or `id` names, which has to be the customer's own. */
export function ownOrder(world: World, request: FastifyRequest, id = idIn(request)): OrderRow {
  const row = named(world, id);
  return row && row.customerId === me(request).user.id ? row : notFound('This order');
}
