import type { OrderContract } from '@/core/records/contract';
import type { ContractRow, MoveKind } from '../records/contract';

/** From so many per cent on an early end counts as a completed order. */
export const COMPLETED_FROM = 70;

export function movedFor({ moves }: ContractRow, ...kinds: MoveKind[]): number {
  return moves
    .filter(({ kind }) => kinds.includes(kind))
    .reduce((sum, { amount }) => sum + amount, 0);
}

/** What a writer has got when so much is released; cents. The rest is the fee of the house. */
export const writersPart = (released: number, share: number) =>
  Math.round((released * share) / 100);

/** What the next move does to the two balances; cents. Releases in parts add up to one of the whole. */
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

/** What lies with the house for an order; cents. */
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
    // After the end it says what would have to come back for the contract to go on.
    remaining: total - paid,
    created: contract.created,
    completed_date: contract.completed,
    added_funds: movedFor(contract, 'funds'),
    added_quantity_price: movedFor(contract, 'quantity'),
  };
}
