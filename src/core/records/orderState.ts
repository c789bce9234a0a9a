export type OrderState =
  'DRAFT' | 'BIDDING' | 'IN_PROGRESS' | 'COMPLETED' | 'CANCELED' | 'CLOSED' | 'LOCKED';
