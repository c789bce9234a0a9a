import { Orders } from '..';
import type { Order } from '../../records/order';
import { sendOnceBlocking } from '../../saving/sendOnceBlocking';
import { chosenFields } from './draftFields';
import { findDraft, readNewDraft } from './findDraft';

/** A copy may differ in these: it gets its own deadline, and a promo code works only once. */
const OWN = { deadline: undefined, for_final_date: undefined, promocode: undefined };

/** Makes a draft with the values of an order, unless the newest draft is such a copy. */
export const copyOrder = (order: Order): Promise<Order> =>
  sendOnceBlocking({
    send: async () => readNewDraft((await Orders.similarOrder(order.id)).id),
    read: async () => [await findDraft(chosenFields({ ...order, ...OWN }))],
    find: ([copy]) => copy,
    needsNoReread: true,
  });
