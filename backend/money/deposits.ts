import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { DepositResult } from '@/core/records/billing';
import { me, self } from '../server/access';
import { book } from './changes';
import { finish } from './deposit';
import { cents, text } from '../server/fields';
import { notFound, read, refuse } from '../server/refusal';
import type { World } from '../server/world';
import type { Family } from '../server/family';

const MOST_CENTS = 300_000;

const GATEWAYS = [
  { value: 'solid', title: 'Solid' },
  { value: 'mcb', title: 'MCB' },
  { value: 'mcb_token', title: 'MCB token' },
  { value: 'embgateway', title: 'EMB' },
  { value: 'nmi', title: 'NMI' },
] as const;
/** Phone wallets are settled by a card gateway. */
const WALLETS = ['a_pay', 'google_pay'] as const;
const methods = z.enum([...GATEWAYS.map(({ value }) => value), ...WALLETS]);

const methodPath = z.object({ method: methods });
const order = z.object({
  amount: cents.max(MOST_CENTS, 'The largest deposit is $3000.'),
  device: z.enum(['app_ios', 'app_android']),
  request_id: text,
  billing_id: z.union([z.string(), z.number()]).optional(),
});
const choice = z.object({ brute_force: z.enum(['true', 'false']).default('false') });
const end = z.object({
  method: methods,
  id: z.coerce.number(),
  status: z.enum(['done', 'error', 'cancel']),
});

const pendingOf = ({ state }: World, userId: number) =>
  state.deposits.find(
    (deposit) => deposit.userId === userId && deposit.transaction.state === 'pending',
  );

export const depositRoutes: Family = (api, world) => {
  api.get('/billing/payment/deposit/:id/payment-system-types/', async (request) => {
    self(request);
    return {
      payment_system_types_allowed_to_user: {
        payment_system_types: { bank_card: true },
        virtual_payment_services_types: { apple_pay: true, google_pay: true },
      },
    };
  });

  api.get('/billing/payment/deposit/:id/apple-pay-details/', async (request) => {
    self(request);
    return { merchantIdentifier: 'merchant.test.quorvel' };
  });

  api.get('/billing/payment/deposit/:id/google-pay-details/', async (request) => {
    self(request);
    return { merchantId: 'quorvel-test', gateway: 'solid' };
  });

  api.get('/billing/payment/deposit/gateways/', async (request) => {
    // Asked again, the server offers another gateway first.
    const isSecondAsk = read(choice, request.query).brute_force === 'true';
    const [first, ...others] = GATEWAYS;
    return { gateways: isSecondAsk ? [...others, first] : GATEWAYS, is_limitation_logic: false };
  });

  api.get('/billing/payment/deposit/check-pending-exists/', async (request) => ({
    exists: pendingOf(world, me(request).user.id) !== undefined,
  }));

  const start = async (request: Parameters<typeof me>[0]): Promise<DepositResult> => {
    const { method } = read(methodPath, request.params);
    const { amount, request_id, billing_id } = read(order, request.body);
    const account = me(request);
    const { force } = request.query as { force?: string };
    if (force === 'false' && pendingOf(world, account.user.id)) {
      refuse('pending_deposit', 'You already have a pending transaction.');
    }
    const gateway = methods.exclude([...WALLETS]).safeParse(method).data ?? 'solid';
    const transaction = book(world, account, {
      amount,
      description: 'Deposit to your balance',
      transaction_type: 'deposit',
      state: 'pending',
      can_get_receipt: false,
      descriptor: 'QUORVEL',
    });
    world.state.deposits.push({ userId: account.user.id, gateway, transaction });
    const result: DepositResult = {
      success: true,
      state: 'pending',
      transaction_id: transaction.id,
      request_id,
      gateway,
      merchant: 'quorvel',
      // A remembered card of the other gateways needs no page.
      ...((!billing_id || gateway === 'mcb_token') && { session_id: randomUUID() }),
      data: {
        merchant_id: 'quorvel',
        signature: randomUUID(),
        payment_intent: randomUUID(),
        form_url: `${world.origin}/billing/card-form`,
      },
    };
    world.stream.send(account.user.id, { stream: 'deposit_request', payload: result });
    return result;
  };
  api.post('/billing/payment/:method/deposit/', start);
  api.post('/billing/payment/:method/deposit-process-request/', start);

  const own = (request: Parameters<typeof me>[0], id: number) =>
    world.state.deposits.find(
      ({ userId, transaction }) => transaction.id === id && userId === me(request).user.id,
    ) ?? notFound('This deposit');

  api.get('/billing/payment/solid/deposit/:id', async (request) => {
    const { transaction } = own(request, Number((request.params as { id: string }).id));
    return { state: transaction.state === 'error' ? 'error' : 'success', data: {} };
  });

  api.get('/billing/payment/:method/:id/:status/', async (request) => {
    const { method, id, status } = read(end, request.params);
    const deposit = own(request, id);
    if (deposit.gateway !== method) notFound('This deposit');
    return finish(world, me(request), deposit, status);
  });
};
