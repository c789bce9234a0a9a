import type { BadgeCounts } from '@/core/records/badges';
import { unreadChats } from '../chats/chats';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { refuse } from '../server/refusal';
import type { World } from '../server/world';
import { biddingLimitOf } from './biddingLimit';
import { hasNews, newsOf } from './news';

const COMPLETED = ['COMPLETED', 'CLOSED', 'LOCKED'];

function orderBadges(world: World, account: Account): BadgeCounts['orders'] {
  const { id, role } = account.user;
  const { orders, invites, bids } = world.state;
  const isCustomer = role === 'customer';
  const own = orders.filter(({ customerId, contract }) =>
    isCustomer ? customerId === id : contract?.writerId === id,
  );
  const news = (...statuses: string[]) =>
    own.filter((row) => statuses.includes(row.status) && hasNews(world, account, row)).length;
  const isOpen = (orderId: number) =>
    orders.some((row: OrderRow) => row.id === orderId && row.status === 'BIDDING');

  if (!isCustomer) {
    return {
      in_progress_new: news('IN_PROGRESS'),
      completed: news(...COMPLETED),
      canceled: news('CANCELED'),
      new_invited: invites.filter(
        ({ writerId, state, is_read, order_id }) =>
          writerId === id && state === 'OPENED' && !is_read && isOpen(order_id),
      ).length,
      new_bidding: bids.filter(
        ({ writerId, writer_read, order_id }) =>
          writerId === id && !writer_read && isOpen(order_id),
      ).length,
    };
  }
  return {
    bidding_unread: own
      .filter(({ status }) => status === 'BIDDING')
      .reduce((sum, row) => sum + newsOf(world, account, row).new_bids, 0),
    in_progress_unread: news('IN_PROGRESS'),
    completed_unread: news(...COMPLETED),
    canceled_unread: news('CANCELED'),
    draft: own.filter(({ status }) => status === 'DRAFT').length,
  };
}

/** The counters as they follow from the records. */
function badgesOf(world: World, account: Account): BadgeCounts {
  const { role } = account.user;
  return {
    orders: orderBadges(world, account),
    chats: unreadChats(world, account),
    ...(role !== 'customer' && { bidding_limit: biddingLimitOf(account) }),
  };
}

/** Tells the counters as they stand to the phones of a person. */
export function sendBadges(world: World, account: Account): void {
  const { id, role } = account.user;
  if (!world.stream.connections(id)) return;
  const { orders, chats, bidding_limit } = badgesOf(world, account);
  const stream = role === 'customer' ? 'customer_badges' : 'writer_badges';
  world.stream.send(id, { stream, payload: { orders, bidding_limit } });
  world.stream.send(id, { stream: 'chat_badges', payload: { chats } });
}

export const badgeRoutes: Endpoints = (api, world) => {
  for (const role of ['customer', 'writer', 'applicant'] as const) {
    api.get(`/order/${role}/badges/`, async (request) => {
      const account = me(request);
      if (account.user.role !== role) {
        refuse('permission_denied', `These badges belong to a ${role}.`);
      }
      return badgesOf(world, account);
    });
  }
};
