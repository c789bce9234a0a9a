/**
 * The cents that something would cost without its discount of so many per cent; nothing when there
 * is no discount, or when it takes away the whole price.
 */
export function fullPrice(price: number, discount = 0) {
  return discount > 0 && discount < 100 ? (price * 100) / (100 - discount) : undefined;
}
