export const PROMO = {
  LABEL: 'Promo code',
  PLACEHOLDER: 'Enter your promo code',
  DISCOUNT: 'Discount',
  ERROR: 'This promo code is not valid',
} as const;

export const PROMOCODE = {
  PROMO: 'Promo code',
  EXP_DATE: 'Expiration date',
  AVAILABLE: 'Available',
  ACTIVE_TAB: 'Active',
  INACTIVE_TAB: 'Inactive',
  NO_ACTIVE_PROMO: 'You have no active promo codes',
  NO_INACTIVE_PROMO: 'You have no inactive promo codes',
  PROMOCODE_NOT_USED: 'This promo code has not been used',
  DATE_USED: 'Date used',
  ORDER_ID: 'Order ID',
  DISCOUNT: 'Discount',
  NO_CODES: 'You have no promo codes',
  PROMOCODES: 'Promo codes',
  MY_PROMO: 'My promo codes',
  ACTIVE: 'Active promo codes',
  INACTIVE: 'Inactive promo codes',
  PROMOS: 'Promo codes',
} as const;
