import { Orders } from '..';
import type { Order } from '../../records/order';
import { once } from '../../saving/once';
import { chosenFields, holds } from './draftFields';
import { newestDrafts } from './newestDrafts';

/** A copy gets a deadline of its own, and a promo code is used once. */
const OWN = { deadline: undefined, for_final_date: undefined, promocode: undefined };

/** Makes a draft with the values of an order, unless the newest draft is such a copy. */
export const copyOrder = (order: Order): Promise<Order> =>
  once({
    send: () => Orders.similarOrder(order.id),
    async read() {
      const newest = (await newestDrafts()).slice(0, 1);
      return Promise.all(newest.map(({ id }) => Orders.getOrder(id)));
    },
    find: ([draft]) =>
      draft && holds(draft, chosenFields({ ...order, ...OWN })) ? draft : undefined,
  });
