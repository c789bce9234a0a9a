import type { OrderContract } from '@/core/records/contract';
import type { ContractRow, MoveKind } from '../records/contract';

/** The released percentage from which a contract that ends early counts as completed. */
export const COMPLETED_FROM = 70;

export function movedFor({ moves }: ContractRow, ...kinds: MoveKind[]): number {
  return moves
    .filter(({ kind }) => kinds.includes(kind))
    .reduce((sum, { amount }) => sum + amount, 0);
}

/** The writer's part of the released money, in cents. The rest is the service's fee. */
export const writersPart = (released: number, share: number) =>
  Math.round((released * share) / 100);

/** How a move changes the two balances, in cents. Several small releases add up to a large one. */
export function partsOf(contract: ContractRow, kind: MoveKind, amount: number) {
  if (kind === 'release') {
    const { share } = contract;
    const released = movedFor(contract, 'release');
    const writer = writersPart(released + amount, share) - writersPart(released, share);
    return { customer: 0, writer };
  }
  if (kind === 'refund') return { customer: amount, writer: 0 };
  return { customer: -amount, writer: kind === 'bonus' ? amount : 0 };
}

/** The money that is held for an order, in cents. */
export const heldFor = (contract: ContractRow): number =>
  movedFor(contract, 'price', 'funds', 'quantity', 'reopening') -
  movedFor(contract, 'release', 'refund');

/** The figures of a contract, worked out from the money that has moved. */
export function contractFigures(contract: ContractRow): OrderContract {
  const total = movedFor(contract, 'price', 'funds', 'quantity');
  const paid = movedFor(contract, 'release');
  return {
    total,
    share: contract.share,
    bonus: movedFor(contract, 'bonus'),
    paid,
    paid_percent: total > 0 ? Math.round((paid / total) * 100) : 0,
    // After the end, this is what the customer would have to pay to reopen the contract.
    remaining: total - paid,
    created: contract.created,
    completed_date: contract.completed,
    added_funds: movedFor(contract, 'funds'),
    added_quantity_price: movedFor(contract, 'quantity'),
  };
}
