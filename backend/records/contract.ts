/** Why money moved between the customer, the order and the writer. */
export type MoveKind =
  | 'price'
  | 'funds'
  | 'quantity'
  | 'bonus'
  | 'release'
  | 'refund'
  /** Takes a refund back when an ended contract goes on. */
  | 'reopening';

export interface Move {
  kind: MoveKind;
  /** Cents, never negative. */
  amount: number;
  date: string;
}

/** What was agreed with the hired writer; every sum follows from the moves. */
export interface ContractRow {
  writerId: number;
  /** The writer's part of what is released, in per cent. */
  share: number;
  created: string;
  completed: string | null;
  moves: Move[];
}
