import { Orders } from '..';
import type { OrderDraft } from '../../records/orderDraft';
import { holds } from './draftFields';

/** The newest draft, if it was made with these values and nobody has worked on it since. */
export async function findDraft(values: OrderDraft) {
  const drafts = Orders.getOrders('draft', null, '-create_date');
  if (!(await drafts.load())) throw drafts.state.failure;
  const [newest] = drafts.objects;
  const draft = newest && (await Orders.getOrder(newest.id));
  return draft && holds(draft, { topic: null, subject: null, ...values }) ? draft : undefined;
}
