import type { DraftPrice } from '@/core/records/orderDraft';

/**
 * The cents that an order would cost without its discount, which is on the paper and not on its
 * add-ons; nothing when there is none, or when it takes away the whole price.
 */
export function fullPrice({ price, order_price = price, discount = 0 }: DraftPrice) {
  if (discount <= 0 || discount >= 100) return undefined;
  return Math.round((order_price * 100) / (100 - discount)) + price - order_price;
}
