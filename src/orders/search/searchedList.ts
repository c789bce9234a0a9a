import { Auth } from '@/core/auth';
import type { InfiniteList } from '@/core/lists/infiniteList';
import { Orders } from '@/core/orders';
import type { OrderBid } from '@/core/records/bid';
import type { OrderListItem } from '@/core/records/order';
import type { Writer } from '@/core/records/writer';
import { Writers } from '@/core/writers';
import type { SearchParams } from '../params';

export type SearchRow = OrderListItem | Writer | OrderBid;

const INVITABLE = { limit: 20, filter: 'all' };

type SearchedList = InfiniteList<OrderListItem> | InfiniteList<Writer> | InfiniteList<OrderBid>;

/** The list that the server searches for the text. */
function listOf(params: SearchParams): SearchedList {
  switch (params.type) {
    case 'orders':
      return Orders.getOrders(params.status, params.filter, null, Auth.currentUserValue?.role);
    case 'writers':
      return params.isInvite && params.order
        ? Writers.getOrderWriters(params.order.id, INVITABLE)
        : Writers.getWriters();
    case 'all_bids':
      return Orders.getBidsSearch(params.order.id, false);
    case 'shortlisted_bids':
      return Orders.getBidsSearch(params.order.id, true);
    case 'invitations_bids':
      return Orders.getInvintationsSearch(params.order.id);
  }
}

export const searchedList = (params: SearchParams) => listOf(params) as InfiniteList<SearchRow>;
