import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import type { SpamType } from '../../records/contract';
import type { Order } from '../../records/order';

/**
 * Customers lock, archive and resubmit orders and make them public or private; writers save, hide
 * and report them.
 */
export const standingRequests = {
  orderWriterAction: async (id: number, type: 'save' | 'unsave' | 'hide' | 'unhide') =>
    HttpClient.post(path`/order/writer/${id}/${type}/`),

  getSpamTypes: () => HttpClient.get<SpamType[]>('/order/spam/reasons/'),

  markSpam: async (id: number, spam_reason_type: string, spam_reason_text: string | null = null) =>
    HttpClient.post(path`/order/${id}/spam/`, { spam_reason_type, spam_reason_text }),

  notSpam: async (id: number) => HttpClient.delete(path`/order/${id}/spam/`),

  lockOrder: async (id: number) =>
    HttpClient.post(path`/order/customer/${id}/lock/`, { locked: true }),

  archiveOrder: async (id: number) => HttpClient.put(path`/order/${id}/archive/`),

  /** Takes the password of the account. */
  unArchiveOrder: async (id: number, password: string) =>
    HttpClient.put(path`/order/${id}/unzip/`, { password }),

  setToPublicOrder: async (id: number) => HttpClient.post(path`/order/${id}/to-public/`),

  setToPrivateOrder: async (id: number) => HttpClient.post(path`/order/${id}/to-private/`),

  /** Offers a canceled order to the writers again, as a new one. */
  resubmitOrder: async (id: number, deadline: string, for_final_date?: string | null) =>
    HttpClient.post<Order>(path`/order/${id}/resubmit/`, { deadline, for_final_date }),
};
