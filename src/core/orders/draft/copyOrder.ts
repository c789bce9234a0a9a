import { Orders } from '..';
import type { Order } from '../../records/order';
import { addOnce } from '../../saving/addOnce';
import { chosenFields, holds } from './draftFields';
import { newestDrafts } from './newestDrafts';

/** A copy gets a deadline of its own, and a promo code is used once. */
const OWN = { deadline: undefined, for_final_date: undefined, promocode: undefined };

/** Makes a draft with the values of an order, unless the newest draft is such a copy. */
export const copyOrder = (order: Order): Promise<Order> =>
  addOnce(
    () => Orders.similarOrder(order.id),
    async () => {
      const [newest] = await newestDrafts();
      const draft = newest && (await Orders.getOrder(newest.id));
      return draft && holds(draft, chosenFields({ ...order, ...OWN })) ? draft : undefined;
    },
  );
