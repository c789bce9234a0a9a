import { z } from 'zod';
import type { CanceledType } from '@/core/records/contract';
import type { Order } from '@/core/records/order';
import type { Account } from '../records/account';
import type { CancellationRow, OrderRow } from '../records/order';
import { refuseField, validate } from '../server/refusal';
import { accountById, type World } from '../server/world';

type Reason = [id: number, code: string, name: string, description: string];

const reasons = (rows: Reason[]): CanceledType[] =>
  rows.map(([id, code, name, description]) => ({ id, code, name, description }));

/** Why a customer takes an order back from the writers. */
export const BIDDING_REASONS = reasons([
  [11, 'NOT_NEEDED', 'I no longer need this paper', 'My plans or my assignment have changed.'],
  [12, 'HIGH_PRICES', 'The bids are too high', 'I cannot afford what the writers ask for.'],
  [13, 'NO_WRITER', 'I have not found the right writer', 'None of the bids fits my task.'],
  [14, 'MISTAKE', 'I made a mistake in the order', 'I will place it again with the right details.'],
  [19, 'OTHER', 'Other', 'Tell us what happened.'],
]);
/** Why a customer ends a contract. For 5, 8 and 9 the app offers to attach files as evidence. */
export const CUSTOMER_REASONS = reasons([
  [4, 'NO_PROGRESS', 'The writer does not answer', 'I have had no reply for a long time.'],
  [5, 'QUALITY', 'The quality is not good enough', 'The paper is full of mistakes.'],
  [6, 'LATE', 'The paper is late', 'The deadline has passed without a final file.'],
  [7, 'NOT_NEEDED', 'I no longer need this paper', 'My plans or my assignment have changed.'],
  [8, 'INSTRUCTIONS', 'My instructions were not followed', 'The paper is not what I asked for.'],
  [9, 'NOT_ORIGINAL', 'The paper is not original', 'Parts of it were copied.'],
  [10, 'OTHER', 'Other', 'Tell us what happened.'],
]);
export const WRITER_REASONS = reasons([
  [31, 'NO_TIME', 'I cannot meet the deadline', 'Something has come up.'],
  [32, 'NEW_DEMANDS', 'The task has changed', 'The customer asks for more than was agreed.'],
  [33, 'NO_ANSWER', 'The customer does not answer', 'I lack details that only the customer has.'],
  [39, 'OTHER', 'Other', 'Tell us what happened.'],
]);
const ALL = [...BIDDING_REASONS, ...CUSTOMER_REASONS, ...WRITER_REASONS];

export const reasonOf = ({ reason }: CancellationRow): string =>
  ALL.find(({ id }) => id === reason)?.name ?? 'Other';

/** The fields that describe why an order was canceled or ended early. */
export function cancellationOf(world: World, { cancellation, customerId }: OrderRow) {
  if (!cancellation) return {};
  const { by, description } = cancellation;
  const role = accountById(world, by)?.user.role ?? 'manager';
  const last: Order['last_cancellation'] = {
    canceled_by_role_type: role,
    cancellation_type: { name: reasonOf(cancellation) },
    extra_data: { description },
  };
  return { last_cancellation: last, canceled_by: by === customerId ? 'customer' : 'executor' };
}

const sent = z.object({
  cancellation_type: z.int('Choose a reason.'),
  extra_data: z.object({ description: z.string().max(5_000).nullish() }).nullish(),
});

/** The reason that somebody has chosen from one of the lists. */
export function readCancellation(
  { user }: Account,
  input: unknown,
  choices: CanceledType[],
): CancellationRow {
  const { cancellation_type, extra_data } = validate(sent, input);
  const reason = choices.find(({ id }) => id === cancellation_type);
  const description = extra_data?.description?.trim() ?? '';
  if (!reason) refuseField('cancellation_type', 'Choose one of the reasons.');
  if (reason.code === 'OTHER' && !description) {
    refuseField('extra_data.description', 'Please tell us the reason.');
  }
  return { by: user.id, reason: reason.id, description };
}
