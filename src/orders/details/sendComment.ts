import type { DescriptionComment } from '@/core/records/order';
import { Orders } from '@/core/orders';

/** Adds a comment to an order; when the answer is lost, the comments tell whether it has arrived. */
export async function sendComment(order: number, text: string, known: DescriptionComment[] = []) {
  const timesIn = (comments: DescriptionComment[]) =>
    comments.filter((comment) => comment.text === text).length;
  try {
    await Orders.addComment(order, text);
  } catch (failure) {
    const latest = Orders.getOrderComments(order);
    const isRead = await latest.refresh();
    if (!isRead || timesIn(latest.objects) <= timesIn(known)) throw failure;
  }
}
