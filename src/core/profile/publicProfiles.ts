import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { InfiniteList } from '../lists/infiniteList';
import type { ProfileChanges, PublicProfile } from '../records/account';
import type { BidProfile } from '../records/bid';

const saveProfile = (changes: ProfileChanges) => HttpClient.put('/profile/', changes);

/** What users see of each other, and the own profile that others see. */
export const profileRequests = {
  /** `external` reads it for a guest. */
  getProfile: async (userId: number, external = false) =>
    HttpClient.get<PublicProfile>(
      external ? path`/writers/external/app/${userId}/` : path`/profile/${userId}/`,
    ),

  getOwnProfile: () => HttpClient.get<PublicProfile>('/profile/'),

  saveProfile,
  saveProfileWithoutUpdate: (changes: { nickname: string }) => saveProfile(changes),
  saveEditsProfile: (nickname: string) => saveProfile({ nickname }),

  getApplicationAgreement: () =>
    HttpClient.get<{ has_application: boolean; is_user_agreement_confirmed: boolean }>(
      '/user/application-agreement/',
    ),

  /** A writer's profile together with the bid on that order. */
  getBidProfile: async (orderId: number, writerId: number) =>
    HttpClient.get<BidProfile>(path`/order/writer/${orderId}/profile/${writerId}/`),

  /** The orders that a customer's profile shows. */
  getProfileOrders: <Order extends object>(customerId: number) =>
    new InfiniteList<Order>('/order/customer/list/profile/', { customer__id: customerId }),

  readBid: async (bidId: number) =>
    HttpClient.put<{ read: boolean }>(path`/order/bid/${bidId}/read/`),
};
