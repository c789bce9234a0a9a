import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { Transaction } from '@/core/records/billing';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { refuse, validate } from '../server/refusal';
import { byId } from '../server/world';
import { receipt } from './receipt';

const DAY_MS = 86_400_000;

const list = z
  .string()
  .transform((value) => value.split(','))
  .optional();
const day = z
  .string()
  .regex(/^\d\d-\d\d-\d{4}$/, 'Enter a date as DD-MM-YYYY.')
  .transform((value) => Date.parse(value.split('-').reverse().join('-')))
  .optional();
const filter = z.object({
  state: list,
  transaction_type: list,
  date_from: day,
  date_to: day,
  amount: z.coerce.number().optional(),
  ordering: z.enum(['all', 'amount', '-amount']).default('all'),
});

function select(rows: Transaction[], wanted: z.infer<typeof filter>): Transaction[] {
  const { state, transaction_type, date_from = -Infinity, date_to = Infinity, amount } = wanted;
  const found = rows.filter((row) => {
    const time = Date.parse(row.date);
    return (
      (state?.includes(row.state) ?? true) &&
      (transaction_type?.includes(row.transaction_type) ?? true) &&
      time >= date_from &&
      time < date_to + DAY_MS &&
      (amount === undefined || Math.abs(row.amount) === amount)
    );
  });
  if (wanted.ordering === 'all') return found;
  const sign = wanted.ordering === 'amount' ? 1 : -1;
  return found.sort((a, b) => sign * (a.amount - b.amount));
}

export const transactionRoutes: Endpoints = (api, world) => {
  api.get('/billing/transactions/', async (request) =>
    page(select(me(request).transactions, validate(filter, request.query)), request.query),
  );

  api.get('/billing/transactions/:id/receipt/', async (request) => {
    const account = me(request);
    const transaction = byId(account.transactions, request.params, 'This transaction');
    if (!transaction.can_get_receipt) refuse('no_receipt', 'There is no receipt for this payment.');
    // Whoever has the address may read the file, so it cannot be guessed.
    const path = `receipts/${randomUUID()}.pdf`;
    world.files.write(path, { type: 'application/pdf', body: receipt(account, transaction) });
    return { link: `${world.origin}/files/${path}` };
  });
};
