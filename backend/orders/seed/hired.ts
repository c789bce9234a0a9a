import { COMPLETED_FROM } from '../../money/contractFigures';
import type { Move } from '../../records/contract';
import type { CancellationRow, OrderRow } from '../../records/order';
import { daysAgo } from '../../server/daysAgo';

export interface Hiring {
  writerId: number;
  /** Cents, as the writer bid. */
  total: number;
  /** Days ago; without an end the work goes on. */
  began: number;
  ended?: number;
  /** The released part of the total, in per cent; by default 100 for a completed order, else 0. */
  released?: number;
  cancellation?: CancellationRow;
}

/** An order that ended early counts as completed if most of its money was released. */
const endOf = (cancellation: CancellationRow | null, released: number) =>
  cancellation && released < COMPLETED_FROM ? 'CANCELED' : 'COMPLETED';

/** Adds the hired writer and the contract to a placed order. */
export function hiredOf(row: OrderRow, hiring: Hiring): OrderRow {
  const { writerId, total, began, ended, cancellation = null } = hiring;
  const isOver = ended !== undefined;
  const { released = isOver && !cancellation ? 100 : 0 } = hiring;
  const paid = Math.round((total * released) / 100);
  const date = daysAgo(ended ?? began / 2);
  const moves: Move[] = [{ kind: 'price', amount: total, date: daysAgo(began) }];
  if (paid > 0) moves.push({ kind: 'release', amount: paid, date });
  if (isOver && paid < total) moves.push({ kind: 'refund', amount: total - paid, date });
  return {
    ...row,
    status: isOver ? endOf(cancellation, released) : 'IN_PROGRESS',
    status_change_date: daysAgo(ended ?? began),
    changedBy: cancellation?.by ?? row.customerId,
    cancellation,
    contract: {
      writerId,
      share: 70,
      created: daysAgo(began),
      completed: isOver ? date : null,
      moves,
    },
  };
}
