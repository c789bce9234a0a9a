import type { Transaction } from '@/core/records/billing';
import type { ContractRow } from '../records/contract';
import type { World } from '../server/world';
import { balanceOf, moves } from './balance';
import { heldFor, movedFor, writersPart } from './contractFigures';

/** Whether a transaction moved money into or out of the service. All others belong to an order. */
const isFromOutside = (transaction: Transaction) => {
  const { order, transaction_type: type } = transaction;
  return moves(transaction) && (!order || type === 'deposit' || type === 'withdraw');
};

/** The service's fees on what was released, in cents. */
function feesOf(contract: ContractRow) {
  const released = movedFor(contract, 'release');
  return released - writersPart(released, contract.share);
}

/**
 * The sum of all balances, contracts and fees, less what came from outside, in cents. It stays the
 * same whatever customers and writers do with each other.
 */
export function moneyOf({ state }: Pick<World, 'state'>): number {
  let money = 0;
  for (const account of state.accounts) {
    const outside = account.transactions.filter(isFromOutside);
    money += balanceOf(account) - outside.reduce((sum, { amount }) => sum + amount, 0);
  }
  for (const { id, contract } of state.orders) {
    if (!contract) continue;
    const held = heldFor(contract);
    const isOver = contract.completed !== null;
    if (held < 0 || (isOver && held > 0)) throw new Error(`Order ${id} holds ${held} cents`);
    money += held + feesOf(contract);
  }
  return money;
}
