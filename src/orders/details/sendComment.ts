import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import type { DescriptionComment } from '@/core/records/order';
import { makeChange, oneMore } from '@/core/saving/makeChange';

/** The comments being sent, by order id. They go on when the page is left. */
const underWay = new Map<number, Promise<boolean>>();

/** Whether the comment on its way to an order gets through; nothing when there is none. */
export const commentUnderWay = (order: number) => underWay.get(order);

/** Adds a comment to an order and resolves with whether it got through. */
export function sendComment(order: number, text: string) {
  const sending = send(order, cleanText(text)).finally(() => underWay.delete(order));
  underWay.set(order, sending);
  return sending;
}

async function send(order: number, text: string) {
  try {
    await makeChange({
      about: `comments of order ${order}`,
      send: () => Orders.addComment(order, text),
      async read() {
        const latest = Orders.getOrderComments(order);
        return (await latest.refresh()) ? latest.objects : undefined;
      },
      isAdded: oneMore<DescriptionComment>((comment) => comment.text === text),
    });
    return true;
  } catch (failure) {
    handleError(failure);
    return false;
  }
}
