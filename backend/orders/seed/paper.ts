import { directory } from '../../directory/seedDirectory';
import type { OrderRow, Paper } from '../../records/order';
import { daysAgo } from '../../server/daysAgo';
import { EMPTY_PAPER, newDraft } from '../newOrder';
import { paperPrice, typeOf } from '../rules/price';

const WORDS = 275;

type PaperSeed = Partial<Omit<Paper, 'deadline' | 'subject'>> & {
  id: number;
  topic: string | null;
  /** An id of the directory. */
  subject: number;
  /** In days from now; negative once it has passed. */
  due: number;
};

const titleOf = (subject: number) =>
  directory.subjects.find(({ value }) => value === subject)?.title ?? null;

/** A draft with common values in all fields that `seed` does not set. */
export function draftOf(customerId: number, seed: PaperSeed, createdDaysAgo: number): OrderRow {
  const { id, subject, due, quantity = 3, ...told } = seed;
  const paper: Paper = {
    ...EMPTY_PAPER,
    subject: titleOf(subject),
    quantity,
    words_count: quantity * WORDS,
    number_of_sources: 0,
    style: 1,
    deadline: daysAgo(-due),
    ...told,
  };
  if (typeOf(paper)?.quantity_type_key === 'pages') paper.size_type ??= 'Pages';
  return newDraft(id, customerId, paper, daysAgo(createdDaysAgo));
}

/** The draft once it is offered to the writers. */
export function placedOf(
  customerId: number,
  seed: PaperSeed,
  placedDaysAgo: number,
  discount = 0,
): OrderRow {
  const row = draftOf(customerId, seed, placedDaysAgo);
  const date = row.created;
  const placed = { date, ...paperPrice(row, discount, Date.parse(date)) };
  return { ...row, status: 'BIDDING', placed };
}
