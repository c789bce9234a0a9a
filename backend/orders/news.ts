import { isNewFile, orderUploads } from '../files/orderFiles';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { World } from '../server/world';
import { markOf } from './marks';

/** What is new in an order for a user. */
export function newsOf(world: World, account: Account, row: OrderRow) {
  const { user } = account;
  const { id, status, status_change_date, changedBy } = row;
  const { seen = '', commentsSeen = '' } = markOf(world, user.id, id);
  const isCustomer = user.role === 'customer';
  const files = orderUploads(world, id, isCustomer ? 'executor' : 'customer');
  const newFiles = files.filter((upload) => isNewFile(account, upload)).length;
  const comments = world.state.comments.filter(
    ({ orderId, senderId, create_date }) =>
      orderId === id && senderId !== user.id && create_date > commentsSeen,
  );
  return {
    new_bids: isCustomer && status === 'BIDDING' ? unreadBids(world, id) : 0,
    new_executor_files: isCustomer ? newFiles : 0,
    new_customer_files: isCustomer ? 0 : newFiles,
    new_comments: comments.length,
    isChanged: status !== 'DRAFT' && changedBy !== user.id && status_change_date > seen,
  };
}

const unreadBids = ({ state }: World, orderId: number) =>
  state.bids.filter(
    ({ order_id, read, status }) => order_id === orderId && !read && status === 'OPENED',
  ).length;

export const hasNews = (world: World, account: Account, row: OrderRow): boolean =>
  Object.values(newsOf(world, account, row)).some(Boolean);
