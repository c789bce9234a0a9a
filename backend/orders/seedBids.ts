import type { Bid } from '../records/bid';
import { daysAgo } from '../server/daysAgo';

const details = { order_id: 40_340, percent: 70, status: 'OPENED', shortlisted: false } as const;

/** The offers for the customer's open order. */
export const seedBids = (): Bid[] => [
  {
    ...details,
    id: 60_101,
    writerId: 2001,
    price: 8_800,
    confirmed: true,
    read: false,
    create_date: daysAgo(0.1),
  },
  { ...details, id: 60_102, writerId: 2004, price: 6_500, read: false, create_date: daysAgo(0.05) },
];
