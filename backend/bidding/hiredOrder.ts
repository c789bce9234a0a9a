import type { FastifyRequest } from 'fastify';
import { isParty, visibleOrder } from '../orders/access';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import { notFound, refuse } from '../server/refusal';
import type { World } from '../server/world';
import type { Hired } from './contract';

const isHired = (row: OrderRow): row is Hired => row.contract !== null;

/** The order that the path names. It has a contract, and the user is its customer or its writer. */
export function hiredOrder(world: World, request: FastifyRequest): Hired {
  const account = me(request);
  const row = visibleOrder(world, account, (request.params as { id: string }).id);
  if (!isParty(account, row)) notFound('This contract');
  return isHired(row) ? row : refuse('no_contract', 'Nobody is hired for this order yet.');
}

export function checkRunning({ status }: OrderRow): void {
  if (status !== 'IN_PROGRESS') refuse('not_in_progress', 'This order is not in progress.');
}

export function customerOf(request: FastifyRequest): Account {
  const account = me(request);
  if (account.user.role === 'customer') return account;
  return refuse('permission_denied', 'Only the customer decides about the money.');
}
