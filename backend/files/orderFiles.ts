import type { OrderFile } from '@/core/records/file';
import type { World } from '../server/world';

/** Whose files of an order; the customer's are there before anybody is hired. */
export type FileOwner = 'customer' | 'executor';

export const orderPlace = (orderId: number, owner: FileOwner) => `order/${orderId}/${owner}`;

/** Newest first; one that the other side has not downloaded yet is new. */
export function orderFiles({ state }: World, orderId: number, owner: FileOwner): OrderFile[] {
  const wanted = orderPlace(orderId, owner);
  return state.uploads
    .filter(({ place }) => place === wanted)
    .map(({ file }) => ({ ...file, new: !file.file_download_date }));
}
