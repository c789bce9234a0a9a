import { Orders } from '..';
import type { Order } from '../../records/order';
import { connectionErrorIfUnknown, makeChange } from '../../saving/makeChange';
import { newestDrafts } from './newestDrafts';

/** The newest drafts from before an order was copied, until it is known that there is a copy. */
const before = new Map<number, number[]>();

/** Makes a draft with the values of an order; one, also when the answer is lost on its way. */
export async function copyOrder({ id, topic }: Order): Promise<Order | undefined> {
  const read = async () => {
    const drafts = await newestDrafts();
    const known = before.get(id) ?? drafts.map((draft) => draft.id);
    before.set(id, known);
    const made = drafts.find((draft) => draft.topic === topic && !known.includes(draft.id));
    return { copy: made && (await Orders.getOrder(made.id)) };
  };
  const send = async () => ({ copy: await Orders.similarOrder(id) });
  const isDone = ({ copy }: { copy?: Order }) => copy !== undefined;

  const earlier = await read();
  const { copy } = isDone(earlier)
    ? earlier
    : await makeChange({ about: `copy of order ${id}`, send, read, isDone }).catch(
        connectionErrorIfUnknown,
      );
  before.delete(id);
  return copy;
}
