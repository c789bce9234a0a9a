import type { Transaction } from '@/core/records/billing';
import type { ContractRow } from '../records/contract';
import type { World } from '../server/world';
import { balanceOf, moves } from './balance';
import { heldFor, movedFor, writersPart } from './contractFigures';

/** Whether money came from outside or went there. All other money moves with an order. */
const isFromOutside = (transaction: Transaction) => {
  const { order, transaction_type: type } = transaction;
  return moves(transaction) && (!order || type === 'deposit' || type === 'withdraw');
};

/** What the house has kept of the releases. */
function feesOf(contract: ContractRow) {
  const released = movedFor(contract, 'release');
  return released - writersPart(released, contract.share);
}

/**
 * All money on balances, in contracts and with the house, less what came from outside. Whatever
 * customers and writers do with each other, it stays the same. Cents.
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
