import { balanceOf } from '../money/balance';
import { book } from '../money/changes';
import { partsOf } from '../money/contractFigures';
import type { MoveKind } from '../records/contract';
import type { OrderRow } from '../records/order';
import { refuse } from '../server/refusal';
import { accountById, type World } from '../server/world';

const REASONS: Record<MoveKind, string> = {
  price: 'Payment for order',
  funds: 'Funds added to order',
  quantity: 'Extra size of order',
  bonus: 'Tip for order',
  release: 'Payment for order',
  refund: 'Refund for order',
  reopening: 'Payment for reopened order',
};

/** Moves money into a contract or out of it, in cents, and changes the balances accordingly. */
export function moveMoney(world: World, row: OrderRow, kind: MoveKind, amount: number): void {
  const { contract, customerId, id } = row;
  if (!contract) refuse('no_contract', 'Nobody has been hired for this order yet.');
  const parts = partsOf(contract, kind, amount);
  const customer = accountById(world, customerId);
  if (customer && parts.customer < 0 && balanceOf(customer) + parts.customer < 0) {
    refuse('not_enough_funds', 'Your balance does not cover this payment.');
  }
  contract.moves.push({ kind, amount, date: new Date().toISOString() });
  const sides = [
    [customer, parts.customer],
    [accountById(world, contract.writerId), parts.writer],
  ] as const;
  for (const [account, part] of sides) {
    if (!account || part === 0) continue;
    book(world, account, {
      amount: part,
      description: `${REASONS[kind]} #${id}`,
      transaction_type: part < 0 ? 'debit' : 'credit',
      order: { order_id: id },
    });
  }
}
