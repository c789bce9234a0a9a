import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import { once } from '@/core/saving/once';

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
  const isSameSession = sameSessionLater();
  try {
    await once({
      send: () => Orders.addComment(order, text),
      read: () => commentsOf(order),
      find(comments) {
        const date = (at: number) => comments.at(at)?.create_date ?? '';
        // The server may list the newest comment first or last.
        const newest = comments.at(date(0) > date(-1) ? 0 : -1);
        return newest?.text.trim() === text.trim() ? newest : undefined;
      },
    });
    return true;
  } catch (failure) {
    // The next person on the phone has sent nothing.
    if (isSameSession()) handleError(failure);
    return false;
  }
}

async function commentsOf(order: number) {
  const comments = Orders.getOrderComments(order);
  if (await comments.load()) return comments.objects;
  throw comments.state.failure;
}
