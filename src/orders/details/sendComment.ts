import { Orders } from '@/core/orders';
import type { DescriptionComment } from '@/core/records/order';
import { makeChange } from '@/core/saving/makeChange';

/** Adds a comment to an order; when the answer is lost, the comments tell whether it has arrived. */
export function sendComment(order: number, text: string, known: DescriptionComment[] = []) {
  const timesIn = (comments: DescriptionComment[]) =>
    comments.filter((comment) => comment.text === text).length;
  return makeChange({
    about: `comments of order ${order}`,
    send: () => Orders.addComment(order, text),
    async read() {
      const latest = Orders.getOrderComments(order);
      return (await latest.refresh()) ? latest.objects : undefined;
    },
    isDone: (comments) => timesIn(comments) > timesIn(known),
  });
}
