import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { InfiniteList, type ListKeys } from '../../lists/infiniteList';
import type { ChatInfo } from '../../records/chat';
import type { Order, OrderListItem, OrderListStatus } from '../../records/order';
import type { UserRole } from '../../records/user';

/** The parameter for the sort order has another name in the lists of each role. */
const orderedBy = (role: UserRole, ordering?: string | null) =>
  ({ customer: { ordering }, writer: { sort: ordering }, applicant: {} })[role];

/** The lists of orders and the order itself. */
export const listRequests = {
  getOrders: (
    status?: OrderListStatus | null,
    filter?: string | null,
    ordering?: string | null,
    role: UserRole = 'customer',
  ) =>
    new InfiniteList<OrderListItem>(path`/order/${role}/list/`, {
      status,
      filter,
      ...orderedBy(role, ordering),
    }),

  getAvailableOrders: (kind: string, options?: ListKeys) =>
    new InfiniteList<OrderListItem>(path`/order/writer/list/available/${kind}/`, options),

  getOrder: async (id: number) => HttpClient.get<Order>(path`/order/${id}/`),

  getOrderChat: async (id: number) => HttpClient.get<ChatInfo>(path`/order/${id}/chat/`),
};
