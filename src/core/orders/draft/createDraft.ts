import { Orders } from '..';
import type { Order } from '../../records/order';
import type { OrderDraft } from '../../records/orderDraft';
import { connectionErrorIfUnknown, makeChange } from '../../saving/makeChange';
import { holds } from './draftFields';
import { newestDrafts } from './newestDrafts';

type NewDraft = OrderDraft & { front_order_id?: string };
type Made = { draft?: Pick<Order, 'id'> };

/**
 * Finds a draft whose creation was not answered: the newest one, if it has exactly these values.
 */
export async function findDraft(values: OrderDraft) {
  const [newest] = await newestDrafts();
  const draft = newest && (await Orders.getOrder(newest.id));
  return draft && holds(draft, { topic: null, subject: null, ...values }) ? draft : undefined;
}

/** Makes a draft, or finds the one that was made when only the answer was lost. */
export async function createDraft(fields: NewDraft): Promise<Pick<Order, 'id'>> {
  const { front_order_id: _name, ...values } = fields;
  const { draft } = await makeChange<Made, Made>({
    about: 'a new draft',
    send: async () => ({ draft: await Orders.createOrder(fields) }),
    read: async () => ({ draft: await findDraft(values) }),
    isDone: ({ draft }) => draft !== undefined,
  }).catch(connectionErrorIfUnknown);
  return draft as Pick<Order, 'id'>;
}
