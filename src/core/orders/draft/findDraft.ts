import { Orders } from '..';
import type { OrderDraft } from '../../records/orderDraft';
import { holds } from './draftFields';

/**
 * Finds a draft whose creation was not answered: the newest one, if it has exactly these values.
 */
export async function findDraft(values: OrderDraft) {
  const drafts = Orders.getOrders('draft', null, '-create_date');
  if (!(await drafts.load())) throw drafts.state.failure;
  const [newest] = drafts.objects;
  const draft = newest && (await Orders.getOrder(newest.id));
  // One that somebody has worked on since is another one.
  return draft && holds(draft, { topic: null, subject: null, ...values }) ? draft : undefined;
}
