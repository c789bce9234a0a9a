import { Orders } from '..';

/** The drafts on top of the list; the one that was made last comes first. */
export async function newestDrafts() {
  const drafts = Orders.getOrders('draft', null, '-create_date');
  if (await drafts.load()) return drafts.objects;
  throw drafts.state.failure;
}
