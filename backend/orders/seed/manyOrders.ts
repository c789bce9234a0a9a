import type { OrderRow } from '../../records/order';
import { CUSTOMER_ID } from '../../records/people';
import { placedOf } from './paper';

const FIRST_ID = 100_001;
const CAUSES = [
  'Night shifts',
  'Short sleep',
  'Group work',
  'City noise',
  'Free school meals',
  'Daily walks',
  'Social media',
  'Long commutes',
  'Early reading',
  'Part-time jobs',
];
const EFFECTS = [
  'the memory of students',
  'recovery after surgery',
  'trust between neighbours',
  'marks in the first year',
  'the health of young parents',
  'attention in class',
  'how nurses talk to patients',
];
const PRODUCTS = [1, 13, 22, 10, 9, 6];
const SUBJECTS = [77, 79, 89, 91, 30, 36, 44];

const pick = <T>(list: T[], index: number): T => list[index % list.length] as T;

/** One of some seventy topics. */
export const topicAt = (index: number) => `${pick(CAUSES, index)} and ${pick(EFFECTS, index)}`;

/** Orders of one customer that are on offer to all writers, to fill both their lists. */
export const manyOrders = (count: number): OrderRow[] =>
  Array.from({ length: count }, (_, index) => {
    const topic = topicAt(index);
    const paper = {
      id: FIRST_ID + index,
      topic,
      product: pick(PRODUCTS, index),
      subject: pick(SUBJECTS, index),
      quantity: 2 + (index % 9),
      due: 0.2 + (index % 140) / 7,
      description: `${topic}: what do we know, and how sure are we?`,
    };
    return placedOf(CUSTOMER_ID, paper, 3 + index / 100);
  });
