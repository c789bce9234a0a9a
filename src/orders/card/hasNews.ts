import type { OrderListItem, OrderListStatus } from '@/core/records/order';

/** Whether the user has not seen everything of an order yet. */
export function hasNews(order: OrderListItem, list?: OrderListStatus) {
  const { new_bids, new_executor_files, new_comments, new_customer_files } = order;
  const news = [new_bids, new_executor_files, new_comments, new_customer_files];
  if (news.some((count) => Number(count) > 0)) return true;
  if (list === 'available') return !order.read;
  return list === 'bidding' && !order.bid?.writer_read;
}
