import type { UserPromoCode } from '@/core/records/promocode';
import type { OrderRow, Paper, PaperPrice } from '../records/order';
import type { PromocodeRow } from '../records/promocode';
import type { World } from '../server/world';
import { paperPrice, totalOf } from './rules/price';

/** The placed orders that a code was used on, newest first. */
export const ordersWith = ({ state }: World, { userId, promocode }: PromocodeRow): OrderRow[] =>
  state.orders.filter(
    (row) => row.placed && row.customerId === userId && row.promocode === promocode,
  );

export function codeView(world: World, row: PromocodeRow): UserPromoCode {
  const { id, promocode, discount, expiration_date, uses } = row;
  const available = Math.max(0, uses - ordersWith(world, row).length);
  return { id, promocode, discount, expiration_date, available };
}

export const isActive = ({ available, expiration_date }: UserPromoCode): boolean =>
  available > 0 && Date.parse(expiration_date) > Date.now();

/** Capital and small letters count as the same. */
export const isCode = ({ promocode }: PromocodeRow, typed: string | null): boolean =>
  promocode.toUpperCase() === typed?.toUpperCase();

/** A code of the customer that still gives its discount. */
export function usableCode(world: World, userId: number | undefined, code: string | null) {
  const row = world.state.promocodes.find((one) => one.userId === userId && isCode(one, code));
  const view = row && codeView(world, row);
  return view && isActive(view) ? view : undefined;
}

/** What a paper would cost somebody, or a guest, now. */
export const quote = (world: World, userId: number | undefined, paper: Paper): PaperPrice =>
  paperPrice(paper, usableCode(world, userId, paper.promocode)?.discount);

/** What an order costs; a placed one keeps the price that was named then. */
export function priceOf(world: World, row: OrderRow): PaperPrice & { price: number } {
  const { order_price, discount, vas_features } = row.placed ?? quote(world, row.customerId, row);
  const price = row.budget ?? totalOf({ order_price, discount, vas_features });
  return { order_price, discount, vas_features, price };
}
