import type {
  CompletedOrders,
  CustomerSatisfaction,
  CustomerStats,
  PublicProfile,
  WriterFigures,
} from '@/core/records/account';
import type { DirectoryEntry } from '@/core/records/directory';
import { directory } from '../directory/seedDirectory';
import { OTHER_SUBJECT } from '../directory/subjects';
import { movedFor } from '../money/contractFigures';
import type { Account } from '../records/account';
import type { MoveKind } from '../records/contract';
import type { OrderRow } from '../records/order';
import type { World } from '../server/world';

const percent = (part: number, whole: number) => (whole > 0 ? Math.round((part / whole) * 100) : 0);
const average = (values: number[]) =>
  values.length > 0
    ? Number((values.reduce((sum, value) => sum + value, 0) / values.length).toFixed(1))
    : 0;
const DONE = ['COMPLETED', 'CLOSED', 'LOCKED'];

/** Past and present work counted together, most frequent first. */
function completed(
  titles: DirectoryEntry[],
  past: Record<number, number>,
  now: (number | undefined)[],
): (CompletedOrders & { value: number })[] {
  const counts = { ...past };
  for (const value of now) if (value) counts[value] = (counts[value] ?? 0) + 1;
  return Object.entries(counts)
    .map(([value, count]) => ({
      value: Number(value),
      title: titles.find((entry) => entry.value === Number(value))?.title ?? '',
      completed: count,
    }))
    .sort((one, other) => other.completed - one.completed);
}

export const subjectId = ({ subject }: Pick<OrderRow, 'subject'>): number | undefined =>
  directory.subjects.find(({ title }) => title === subject)?.value;

/** The subject as a value; one in the customer's own words is listed as "Other". */
export const categoryOf = (row: Pick<OrderRow, 'subject'>): number | undefined =>
  subjectId(row) ?? (row.subject ? OTHER_SUBJECT : undefined);

/** How many orders in a subject a writer has completed. */
export const experienceIn = (
  { orders_by_subjects }: Pick<PublicProfile, 'orders_by_subjects'>,
  subject: number | undefined,
): number => orders_by_subjects?.find(({ subject_id }) => subject_id === subject)?.completed ?? 0;

type Work = Required<Pick<PublicProfile, 'orders_by_subjects' | 'orders_by_types'>> & {
  stats: WriterFigures;
};

const ratingsOf = ({ state }: World, id: number) =>
  state.reviews.filter(({ writerId }) => writerId === id).map(({ rate_value }) => rate_value);

/** A writer's place in the rating: the best average comes first, then the most ratings. */
export function positionOf(world: World, { user }: Account): number | null {
  if (user.role !== 'writer') return null;
  const weight = (id: number) => {
    const ratings = ratingsOf(world, id);
    return average(ratings) * 1e6 + ratings.length;
  };
  const own = weight(user.id);
  const better = world.state.accounts.filter(
    ({ user: { id, role, state } }) => role === 'writer' && state === 'active' && weight(id) > own,
  );
  return better.length + 1;
}

/** What a writer's card and profile say of the work that was done. */
export function workOf(world: World, account: Account): Work {
  const { state } = world;
  const { user, past } = account;
  const orders = state.orders.filter(({ contract }) => contract?.writerId === user.id);
  const done = orders.filter(({ status }) => DONE.includes(status));
  const failed = orders.filter(({ status }) => status === 'CANCELED').length + past.canceled;
  const ratings = ratingsOf(world, user.id);
  const bySubject = completed(directory.subjects, past.subjects, done.map(subjectId));
  const byType = completed(
    directory.types,
    past.types,
    done.map(({ product }) => product),
  );
  const total = bySubject.reduce((sum, subject) => sum + subject.completed, 0);
  const [best] = bySubject;
  return {
    stats: {
      position: positionOf(world, account),
      rating: ratings.length > 0 ? average(ratings) : null,
      reviews: ratings.length,
      orders_completed_total: total,
      orders_completed_percent: percent(total, total + failed),
      category_completed: best ? { count: best.completed, subject_name: best.title } : null,
    },
    orders_by_subjects: bySubject.map(({ value, ...row }) => ({ ...row, subject_id: value })),
    orders_by_types: byType.map(({ title, completed: count }) => ({ title, completed: count })),
  };
}

export function customerStats({ state }: World, { user }: Account): CustomerStats {
  const placed = state.orders.filter(({ customerId, placed: at }) => customerId === user.id && at);
  const contracts = placed.flatMap(({ contract }) => contract ?? []);
  const waiting = placed.filter(({ status }) => status === 'BIDDING').length;
  const ended = contracts.filter((contract) => contract.completed);
  const sum = (...kinds: MoveKind[]) =>
    ended.reduce((total, contract) => total + movedFor(contract, ...kinds), 0);
  return {
    orders: placed.length,
    acceptance_rate: percent(contracts.length, placed.length - waiting),
    pay_rate: percent(sum('release'), sum('price', 'funds', 'quantity')),
  };
}

/** What customers thought of their chats with a writer. */
export function satisfactionOf({ state }: World, { user }: Account): CustomerSatisfaction | null {
  const rates = state.chatRates.filter(({ writerId }) => writerId === user.id);
  if (rates.length === 0) return null;
  const of = (stage: string) => rates.filter((rate) => rate.stage === stage);
  const marks = (some: typeof rates) => average(some.map(({ rate }) => rate));
  const workstream = of('workstream');
  const reasons = [...new Set(workstream.flatMap((rate) => rate.reasons))];
  return {
    chats_rate_stats: {
      average_feedback: marks(rates),
      average_biding: marks(of('bidding')),
      bidding_num: of('bidding').length,
      average_workstream: marks(workstream),
      workstream_num: workstream.length,
      workstream_reasons_stats: reasons
        .map((description) => ({
          description,
          percent: percent(
            workstream.filter((rate) => rate.reasons.includes(description)).length,
            workstream.length,
          ),
        }))
        .sort((one, other) => other.percent - one.percent),
    },
  };
}
