import type { OrderListItem } from '@/core/records/order';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { World } from '../server/world';
import { markOf } from './marks';
import { newsOf } from './news';
import { orderView } from './orderView';

/** With this many bids, an order is marked as hot. */
const HOT_BIDS = 5;

/** The order as a row of somebody's list. */
export function listItem(world: World, viewer: Account, row: OrderRow): OrderListItem {
  const order = orderView(world, viewer, row);
  const { isChanged: _isChanged, ...news } = newsOf(world, viewer, row);
  const { invite_state, spam_info, contract, bids_count = 0, review } = order;
  return {
    id: order.id,
    topic: order.topic,
    status: order.status,
    read: markOf(world, viewer.user.id, row.id).seen !== undefined,
    deadline: order.deadline,
    status_change_date: order.status_change_date,
    language: order.language,
    product: order.product,
    category: order.category,
    level: order.level,
    service: order.service,
    bids_count,
    ...news,
    bid: order.bid,
    contract: contract && { total: contract.total },
    executor: order.executor,
    price: contract?.total ?? order.price,
    total: contract?.total ?? order.price,
    is_private: order.is_private,
    invited: invite_state === 'OPENED',
    marked_as_spam: spam_info?.is_spam ?? false,
    is_spam_admin_unmark: spam_info?.is_spam_admin_unmark ?? false,
    locked: order.locked,
    archived: order.archived,
    score: bids_count >= HOT_BIDS ? 1 : 0,
    is_list_hidden: false,
    paid: contract?.paid_percent ?? 0,
    review: review && { rate_value: review.rate_value },
  };
}
