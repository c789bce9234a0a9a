import type { OrderMark } from '../../records/mark';
import type { OrderRow } from '../../records/order';
import { WRITER_ID } from '../../records/people';

/** What is new for the writer: one order to work on and two completed ones. */
const UNSEEN = [40_306, 40_298, 40_294];
const SAVED = [41_194, 41_161];
const HIDDEN = [41_182];
const SPAM = [41_155];

/** What people have looked at, kept and put away. */
export function seedMarks(orders: OrderRow[]): Map<string, OrderMark> {
  const now = new Date().toISOString();
  const marks = orders.flatMap(({ id, customerId, contract, status }, index): OrderMark[] => {
    const isUnread = status === 'BIDDING' ? index % 3 === 0 : UNSEEN.includes(id);
    const writerId = contract?.writerId ?? WRITER_ID;
    const writer: OrderMark = {
      userId: writerId,
      orderId: id,
      commentsSeen: now,
      ...(!isUnread && { seen: now }),
      ...(SAVED.includes(id) && { saved: true }),
      ...(HIDDEN.includes(id) && { hidden: true }),
      ...(SPAM.includes(id) && { spam: { reason: 1, text: '' } }),
    };
    return [{ userId: customerId, orderId: id, seen: now }, writer];
  });
  return new Map(marks.map((mark) => [`${mark.userId}/${mark.orderId}`, mark]));
}
