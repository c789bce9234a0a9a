import { ownId } from '@/core/auth/session';
import { HttpClient } from '@/core/http/httpClient';
import { path } from '@/core/http/path';
import { InfiniteList } from '@/core/lists/infiniteList';
import type { PromocodeOrder, UserPromoCode } from '@/core/records/promocode';

/** The promo codes of the signed-in customer. */
export const Promocodes = {
  getPromocodes: (state: 'active' | 'inactive') =>
    new InfiniteList<UserPromoCode>(path`/user/${ownId()}/promocode/`, { state }),

  getAvailablePromoCodes: () =>
    HttpClient.get<{ objects: UserPromoCode[] }>('/promocode/available/'),

  /** Rejects when the code is not accepted. The code is sent exactly as typed. */
  postCheckPromoCode: ({ value }: { value: string }) =>
    HttpClient.get<Pick<UserPromoCode, 'promocode'>>('/promocode/check/', { promocode: value }),

  /** The orders that a code was used on. */
  getPromocodeOrders: (promocodeId: number | string) =>
    new InfiniteList<PromocodeOrder>(
      path`/promocode/${promocodeId}/orders/`,
      {},
      {
        keyOf: ({ order_id }) => order_id,
      },
    ),
};
