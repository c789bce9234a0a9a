export interface UserPromoCode {
  id: number;
  promocode: string;
  /** Per cent. */
  discount: number;
  expiration_date: string;
  /** How often it can still be used. */
  available: number;
}

/** An order that a promo code was used on. */
export interface PromocodeOrder {
  order_id: number;
  used_date: string;
}
