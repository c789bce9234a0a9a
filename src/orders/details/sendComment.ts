import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import { isSameText } from '@/core/orders/isSameText';
import type { DescriptionComment } from '@/core/records/order';
import { sendOnce } from '@/core/saving/sendOnce';

/** The comments being sent, by order id. They go on when the page is left. */
const underWay = new Map<number, Promise<boolean>>();

/** Resolves with whether the comment being sent arrives; undefined when none is being sent. */
export const commentUnderWay = (order: number) => underWay.get(order);

/**
 * Adds a comment to an order and resolves with whether it has arrived. An earlier try may have
 * worked: the comment is first looked for among those newer than `since`, the date of the newest
 * comment before that try.
 */
export function sendComment(order: number, text: string, since?: string) {
  const sending = send(order, cleanText(text), since).finally(() => underWay.delete(order));
  underWay.set(order, sending);
  return sending;
}

async function send(order: number, text: string, since?: string) {
  const isSameSession = sameSessionLater();
  try {
    await sendOnce({
      send: () => Orders.addComment(order, text),
      read: () => commentsOf(order),
      find: (comments, before) => findComment(comments, text, since ?? newestDate(before)),
      needsNoReread: true,
    });
    return true;
  } catch (failure) {
    // Another user who has signed in since gets no message about it.
    if (isSameSession()) handleError(failure);
    return false;
  }
}

const dateOf = (comment?: DescriptionComment) => comment?.create_date ?? '';

/** The server may list the newest comment first or last. */
export const isNewestFirst = (comments: readonly DescriptionComment[]) =>
  dateOf(comments.at(0)) > dateOf(comments.at(-1));

export const newestDate = (comments: readonly DescriptionComment[]) =>
  dateOf(comments.at(isNewestFirst(comments) ? 0 : -1));

/** Finds a comment with this text that is newer than the date. */
export const findComment = (comments: readonly DescriptionComment[], text: string, since: string) =>
  comments.find((comment) => dateOf(comment) > since && isSameText(comment.text, cleanText(text)));

async function commentsOf(order: number) {
  const comments = Orders.getOrderComments(order);
  if (await comments.load()) return comments.objects;
  throw comments.state.failure;
}
