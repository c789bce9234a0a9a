import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import { addOnce } from '@/core/saving/addOnce';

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
    await addOnce(
      () => Orders.addComment(order, text),
      async () => {
        const newest = await newestComment(order);
        return newest?.text.trim() === text.trim() ? newest : undefined;
      },
    );
    return true;
  } catch (failure) {
    handleError(failure);
    return false;
  }
}

async function newestComment(order: number) {
  const comments = Orders.getOrderComments(order);
  if (!(await comments.load())) throw comments.state.failure;
  const date = (at: number) => comments.objects.at(at)?.create_date ?? '';
  // The server may list the newest comment first or last.
  return comments.objects.at(date(0) > date(-1) ? 0 : -1);
}
