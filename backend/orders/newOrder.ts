import type { OrderRow, Paper } from '../records/order';

/** What a new order starts from, until the customer has chosen. */
export const EMPTY_PAPER: Omit<Paper, 'deadline'> = {
  topic: null,
  description: null,
  product: 1,
  category_other_description: null,
  service: 1,
  level: 2,
  language: 1,
  subject: null,
  quantity: 1,
  words_count: 275,
  space: 1,
  size_type: null,
  number_of_sources: null,
  style: null,
  for_final_date: null,
  is_private: false,
  promocode: null,
  addOns: [],
};

export function newDraft(
  id: number,
  customerId: number,
  paper: Paper,
  created = new Date().toISOString(),
): OrderRow {
  return {
    ...paper,
    id,
    customerId,
    status: 'DRAFT',
    status_change_date: created,
    changedBy: customerId,
    created,
    placed: null,
    budget: null,
    extendedDeadline: null,
    locked: false,
    archived: false,
    contract: null,
    cancellation: null,
    resubmittedAs: null,
  };
}
