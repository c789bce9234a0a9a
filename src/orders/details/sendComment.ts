import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import type { DescriptionComment } from '@/core/records/order';
import { once } from '@/core/saving/once';

/** The comments being sent, by order id. They go on when the page is left. */
const underWay = new Map<number, Promise<boolean>>();

/** Whether the comment on its way to an order gets through; nothing when there is none. */
export const commentUnderWay = (order: number) => underWay.get(order);

/** Adds a comment to an order and resolves with whether it got through. An earlier try may have. */
export function sendComment(order: number, text: string, isSentAgain: boolean) {
  const sending = send(order, cleanText(text), isSentAgain).finally(() => underWay.delete(order));
  underWay.set(order, sending);
  return sending;
}

async function send(order: number, text: string, isSentAgain: boolean) {
  const isSameSession = sameSessionLater();
  try {
    await once({
      send: () => Orders.addComment(order, text),
      read: () => commentsOf(order),
      find(comments, before) {
        const newest = newestOf(comments);
        const isNew = isSentAgain || newest?.create_date !== newestOf(before)?.create_date;
        return isNew && newest?.text.trim() === text.trim() ? newest : undefined;
      },
    });
    return true;
  } catch (failure) {
    // The next person on the phone has sent nothing.
    if (isSameSession()) handleError(failure);
    return false;
  }
}

/** The server may list the newest comment first or last. */
function newestOf(comments: DescriptionComment[]) {
  const date = (at: number) => comments.at(at)?.create_date ?? '';
  return comments.at(date(0) > date(-1) ? 0 : -1);
}

async function commentsOf(order: number) {
  const comments = Orders.getOrderComments(order);
  if (await comments.load()) return comments.objects;
  throw comments.state.failure;
}
