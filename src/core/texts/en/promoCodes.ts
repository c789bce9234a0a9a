export const PROMO = {
  LABEL: 'Label',
  PLACEHOLDER: 'Placeholder',
  DISCOUNT: 'Discount',
  ERROR: 'Error',
} as const;

export const PROMOCODE = {
  PROMO: 'Promo',
  EXP_DATE: 'Exp date',
  AVAILABLE: 'Available',
  ACTIVE_TAB: 'Active tab',
  INACTIVE_TAB: 'Inactive tab',
  NO_ACTIVE_PROMO: 'You have no active promo codes',
  NO_INACTIVE_PROMO: 'You have no inactive promo codes',
  PROMOCODE_NOT_USED: 'Promocode not used',
  DATE_USED: 'Date used',
  ORDER_ID: 'Order id',
  DISCOUNT: 'Discount',
  NO_CODES: 'No codes',
  PROMOCODES: 'Promocodes',
  MY_PROMO: 'My promo',
  ACTIVE: 'Active',
  INACTIVE: 'Inactive',
  PROMOS: 'Promos',
} as const;
