import { Orders } from '..';
import type { Order } from '../../records/order';
import type { OrderDraft } from '../../records/orderDraft';
import { makeChange } from '../../saving/makeChange';
import { holds } from './draftFields';
import { newestDrafts } from './newestDrafts';

type NewDraft = OrderDraft & { front_order_id?: string };

/**
 * Finds a draft whose creation was not answered: the newest one, if it has exactly these values.
 */
export async function findDraft(values: OrderDraft) {
  const [newest] = await newestDrafts();
  const draft = newest && (await Orders.getOrder(newest.id));
  return draft && holds(draft, { topic: null, subject: null, ...values }) ? draft : undefined;
}

/** Makes a draft, unless an earlier try has made it and only the answer was lost. */
export async function createDraft(fields: NewDraft): Promise<Pick<Order, 'id'>> {
  const { front_order_id: _name, ...values } = fields;
  const read = () => findDraft(values);
  return (
    (await read()) ??
    makeChange({ send: () => Orders.createOrder(fields), read, isDone: () => true })
  );
}
