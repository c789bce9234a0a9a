import { Orders } from '..';
import type { Order } from '../../records/order';
import { connectionErrorIfUnknown, makeChange } from '../../saving/makeChange';
import { newestDrafts } from './newestDrafts';

/** Makes a draft with the values of an order. When the answer is lost, the draft is looked up. */
export async function copyOrder({ id, topic }: Order): Promise<Order | undefined> {
  const findNewest = async () => {
    const newest = (await newestDrafts()).find((draft) => draft.topic === topic);
    return { copy: newest && (await Orders.getOrder(newest.id)) };
  };
  const { copy: made } = await makeChange<{ copy?: Order }, { copy?: Order }>({
    about: `copy of order ${id}`,
    send: async () => ({ copy: await Orders.similarOrder(id) }),
    read: findNewest,
    isAdded: ({ copy }, before) => (copy?.id ?? 0) > (before.copy?.id ?? 0),
  }).catch(connectionErrorIfUnknown);
  return made;
}
