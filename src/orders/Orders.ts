import { Constants } from '@/core/constants';
import { HttpClient } from '@/core/http/httpClient';
import { path } from '@/core/http/path';
import type { OrderBid } from '@/core/records/bid';
import type { Directory, DirectoryEntry } from '@/core/records/directory';
import type { VasFeature } from '@/core/records/vasFeature';

/** The lists of the directory whose rows are a value and its title. */
type TitledList = {
  [List in keyof Directory]: Directory[List] extends DirectoryEntry[] ? List : never;
}[keyof Directory];

/** The requests of the order features. */
export const Orders = {
  /** The add-on catalogue. */
  getVAS: () => HttpClient.get<{ objects: VasFeature[] }>('/features/vas/'),

  /** Puts a bid on the customer's shortlist, or takes it off. */
  shortlistWriter: (bidId: number, action: 'do_shortlisted' | 'remove_shortlisted') =>
    HttpClient.post<{ shortlisted: boolean }>(path`/order/customer/${bidId}/${action}/`),

  handleBidAction: (bidId: number, action: 'decline' | 'undecline') =>
    HttpClient.post<OrderBid>(path`/order/bid/${bidId}/${action}/`),

  /** Asks the writer to confirm a bid after the order has changed. */
  notifyWriter: (bidId: number) => HttpClient.post(path`/order/bid/${bidId}/confirm_notify/`),

  bidInvite: (orderId: number, executor: number, action: 'invite' | 'uninvite') =>
    HttpClient.post(path`/order/bid/${orderId}/${action}/`, { executor }),

  /** The title of a value of the directory. */
  getValue: (value: number, list: TitledList) =>
    Constants.directoryValue?.[list].find((entry) => entry.value === value)?.title ?? '-',
};
