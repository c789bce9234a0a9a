import { Orders } from '..';
import type { Order } from '../../records/order';
import type { OrderDraft } from '../../records/orderDraft';
import { lostConnection, makeChange } from '../../saving/makeChange';
import { holds } from './draftFields';
import { newestDrafts } from './newestDrafts';

type NewDraft = OrderDraft & { front_order_id?: string };
type Made = { draft?: Pick<Order, 'id'> };

/**
 * Makes a draft. When the answer is lost, the newest draft is looked at: one that has these values
 * and nothing else will do, whoever has made it.
 */
export async function createDraft(fields: NewDraft): Promise<Pick<Order, 'id'> | undefined> {
  const { front_order_id: _name, ...values } = fields;
  const { draft } = await makeChange<Made, { draft?: Order }>({
    about: 'a new draft',
    send: async () => ({ draft: await Orders.createOrder(fields) }),
    async read() {
      const [newest] = await newestDrafts();
      return { draft: newest && (await Orders.getOrder(newest.id)) };
    },
    isDone: ({ draft: newest }) =>
      newest !== undefined && holds(newest, { topic: null, subject: null, ...values }),
  }).catch(lostConnection);
  return draft;
}
