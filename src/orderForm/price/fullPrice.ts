import type { DraftPrice } from '@/core/records/orderDraft';

/**
 * The price of an order without its discount, in cents. The discount applies to the paper, not to
 * its add-ons. Undefined without a discount, and with one of 100 percent.
 */
export function fullPrice({ price, order_price = price, discount = 0 }: DraftPrice) {
  if (discount <= 0 || discount >= 100) return undefined;
  return Math.round((order_price * 100) / (100 - discount)) + price - order_price;
}
