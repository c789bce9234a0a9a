import type { OrderRow } from '../records/order';
import { CUSTOMER_ID } from '../records/people';
import { daysAgo } from '../server/daysAgo';

type Finished = [
  id: number,
  topic: string,
  product: number,
  category: number,
  total: number,
  paidDaysAgo: number,
];

const FINISHED: Finished[] = [
  [40331, 'Group therapy for anxiety: a review', 10, 79, 6_100, 8],
  [40318, 'Burnout among emergency nurses', 13, 77, 8_250, 20],
  [40280, 'Ethics of end-of-life care', 1, 36, 4_800, 33],
  [40273, 'Pain scales compared', 10, 77, 7_350, 41],
  [40266, 'Social media and self-esteem', 1, 91, 3_900, 52],
  [40259, 'Care plan for a patient with type 2 diabetes', 22, 77, 9_120, 60],
  [40252, 'Vaccination campaigns that worked', 9, 88, 5_640, 75],
  [40245, 'Memory and sleep in young adults', 13, 79, 11_280, 84],
  [40238, 'Telehealth for rural patients', 10, 44, 7_900, 97],
  [40231, 'Symbols of home in Morrison’s “Beloved”', 1, 58, 4_250, 110],
  [40224, 'Night shifts and medication errors', 22, 77, 8_460, 121],
  [40217, 'Attachment theory and first friendships', 1, 79, 4_700, 134],
  [40210, 'Hand hygiene in paediatric wards', 13, 77, 10_340, 149],
];

export const finishedOrders = FINISHED.map(([id, , , , total, paidDaysAgo]) => ({
  id,
  total,
  paidDaysAgo,
}));

export function seedOrders(): OrderRow[] {
  const details = { customerId: CUSTOMER_ID, level: 2, service: 1, language: 1 };
  const finished = FINISHED.map(([id, topic, product, category, total, days], index): OrderRow => ({
    ...details,
    id,
    topic,
    product,
    category,
    status: 'COMPLETED',
    deadline: daysAgo(days + 1),
    status_change_date: daysAgo(days),
    total,
    paid: 100,
    ...(index % 4 !== 3 && { review: { rate_value: index % 5 === 2 ? 4 : 5 } }),
  }));
  const open: OrderRow = {
    ...details,
    id: 40_340,
    topic: 'Simulation training for student nurses',
    product: 13,
    category: 77,
    status: 'BIDDING',
    deadline: daysAgo(-6),
    status_change_date: daysAgo(0.2),
    total: 0,
    paid: 0,
  };
  return [open, ...finished];
}
