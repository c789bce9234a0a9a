import type { Backend } from '../../backend';
import { newDraft } from '../../backend/orders/newOrder';

const FIVE_DAYS_MS = 5 * 86_400_000;

/** Gives the seeded customer a draft named "Tides" in which nothing is missing. */
export function addCompleteDraft({ state, accounts }: Backend) {
  const draft = newDraft(state.newId(), accounts.customer.id, {
    topic: 'Tides',
    description: 'Two sides.',
    product: 1,
    category_other_description: null,
    service: 1,
    level: 4,
    language: 1,
    subject: 'History',
    quantity: 2,
    words_count: 550,
    space: 1,
    size_type: 'Pages',
    number_of_sources: 3,
    style: null,
    deadline: new Date(Date.now() + FIVE_DAYS_MS).toISOString(),
    for_final_date: null,
    is_private: false,
    promocode: null,
    addOns: [],
  });
  state.orders.unshift(draft);
  return draft;
}
