import { isRefusal, timeoutError } from '../../http/apiError';
import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import { later } from '../../later';
import { InfiniteList, type ListKeys } from '../../lists/infiniteList';
import type { ChatInfo } from '../../records/chat';
import type { Order, OrderListItem, OrderListStatus } from '../../records/order';
import type { UserRole } from '../../records/user';

/** Each role's lists name their order in their own way. */
const orderedBy = (role: UserRole, ordering?: string | null) =>
  ({ customer: { ordering }, writer: { sort: ordering }, applicant: {} })[role];

/** So often, and with such a pause, a new order is looked for. */
const LOOKS = 10;
const PAUSE_MS = 500;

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

  /** What the server has just made: until it shows it, that is no refusal. */
  async getNewOrder(id: number) {
    for (let looks = 0; looks < LOOKS; looks++) {
      if (looks > 0) await later(PAUSE_MS);
      try {
        return await HttpClient.get<Order>(path`/order/${id}/`);
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
      }
    }
    throw timeoutError;
  },

  getOrderChat: async (id: number) => HttpClient.get<ChatInfo>(path`/order/${id}/chat/`),
};
