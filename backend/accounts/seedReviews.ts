import type { OrderRow } from '../records/order';
import type { ReviewRow } from '../records/review';
import { UNREVIEWED } from '../records/seededOrders';
import type { ChatRate } from '../records/talk';
import { daysAgo } from '../server/daysAgo';

/** How often a writer got each mark, from 5 down to 1. */
export type Marks = [five: number, four: number, three: number, two: number, one: number];

const COMMENTS: Record<number, string[]> = {
  5: [
    'Great work and two days early. The sources were all from the last five years, exactly as the rubric asked.',
    'My professor called it the best paper of the seminar. Thank you!',
    'Clear structure, no filler, and every comment from my supervisor was answered in the second draft. I had three rounds of changes because the assignment was updated halfway, and each of them was done the same evening without any discussion about the price.',
    'Always answers within minutes.',
    'Third order with this writer and it will not be the last.',
    'Explained the statistics so well that I could present them myself.',
    'Perfect APA formatting.',
    'Stayed calm when I changed the topic at the last moment. The paper reads as if it had been planned that way from the start.',
    'Everything I asked for and a short summary for my presentation on top.',
    'Very polite and precise.',
    'The outline came on the first day, so I knew what to expect.',
    'Excellent!',
  ],
  4: [
    'Good paper. Two references had to be replaced, which was done quickly.',
    'Solid work, a little close to the deadline.',
    'Well written, though the introduction was longer than I wanted.',
    'Good',
  ],
  3: [
    'The content is fine but I had to correct the formatting myself.',
    'Needed two revisions before it matched the instructions.',
  ],
  2: ['Half of the sources were older than my instructions allowed.'],
  1: ['Missed the deadline by a day and did not tell me.'],
};
const PRODUCTS = [13, 1, 22, 10, 9, 7];
const FIRST_CUSTOMER = 11_000;
const DAYS_BETWEEN = 1.7;
/** How many reviews lie between two five-star ones with a text, until all texts are used. */
const SILENT_BETWEEN = 2;

/** A writer's reviews, newest first: the better ones and the others take turns. */
export function seedReviews(writerId: number, marks: Marks): ReviewRow[] {
  const total = marks.reduce((sum, count) => sum + count, 0);
  const comments = structuredClone(COMMENTS);
  const values = marks
    .flatMap((count, index) =>
      Array.from({ length: count }, (_, place) => ({
        value: 5 - index,
        at: (place + 0.5) / count + index / 100,
      })),
    )
    .sort((one, other) => one.at - other.at);

  return values.map(({ value }, index) => {
    const customer = FIRST_CUSTOMER + ((writerId * 37 + index * 613) % 8_000);
    const speaks = value < 5 || index % (SILENT_BETWEEN + 1) === 0;
    return {
      id: writerId * 1_000 + total - index,
      writerId,
      rate_value: value,
      review_comment: (speaks && comments[value]?.shift()) || '',
      create_date: daysAgo(0.2 + index * DAYS_BETWEEN),
      owner: { id: customer, avatar: customer % 3 === 0 ? `portraits/${customer}.png` : null },
      order: { product: PRODUCTS[index % PRODUCTS.length] ?? 1 },
    };
  });
}

/** Most customers have given a mark to a finished order. */
export const reviewsOf = (orders: OrderRow[]): ReviewRow[] =>
  orders
    .filter(({ id, status }) => status === 'COMPLETED' && id !== UNREVIEWED)
    .flatMap(({ id, customerId, contract, product, status_change_date }, index) => {
      if (!contract || index % 4 === 3) return [];
      return {
        id: 3_000_000 + id,
        writerId: contract.writerId,
        orderId: id,
        rate_value: index % 5 === 2 ? 4 : 5,
        review_comment: '',
        create_date: status_change_date,
        owner: { id: customerId, avatar: `portraits/${customerId}.png` },
        order: { product },
      };
    });

const PRAISE = ['Answers quickly', 'Explains the work clearly'];
const BLAME = 'Slow to answer at weekends';

/** How customers rated their chats with a writer during the bidding and during the work. */
export function seedChatRates(writerId: number): ChatRate[] {
  const rates = (stage: ChatRate['stage'], count: number, lower: number) =>
    Array.from({ length: count }, (_, index): ChatRate => {
      const rate = index % lower === 0 ? 3 + (index % 2) : 5;
      const reasons = PRAISE.filter((_reason, place) => index % (3 - place) !== 0);
      return { writerId, stage, rate, reasons: rate < 5 ? [BLAME] : reasons };
    });
  return [...rates('bidding', 96, 5), ...rates('workstream', 181, 12)];
}
