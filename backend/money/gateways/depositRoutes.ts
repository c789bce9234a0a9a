import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { DepositResult, SolidDepositStatus } from '@/core/records/billing';
import type { Deposit } from '../../records/deposit';
import { me, meInPath } from '../../server/access';
import type { Endpoints } from '../../server/endpoints';
import { cents, text } from '../../server/fields';
import { notFound, refuse, refuseField, validate } from '../../server/refusal';
import type { World } from '../../server/world';
import { book } from '../changes';
import { charge, finish } from './bank';
import { signingForm } from './pages';
import { cardOutcomeOf } from './testCards';

const MOST_CENTS = 300_000;

export const gateways = [
  { value: 'solid', title: 'Solid' },
  { value: 'mcb', title: 'MCB' },
  { value: 'mcb_token', title: 'MCB token' },
  { value: 'embgateway', title: 'EMB' },
  { value: 'nmi', title: 'NMI' },
] as const;
/** Phone wallets are settled by a card gateway. */
const WALLETS = ['a_pay', 'google_pay'] as const;
const methods = z.enum([...gateways.map(({ value }) => value), ...WALLETS]);

const methodPath = z.object({ method: methods });
const order = z.object({
  amount: cents.max(MOST_CENTS, 'The largest deposit is $3000.'),
  device: z.enum(['app_ios', 'app_android']),
  request_id: text,
  billing_id: z.union([z.string(), z.number()]).optional(),
  signature: z.string().optional(),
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

/** The fields with which the app opens the page for signing a payment again. */
const signing = ({ session }: Deposit) => ({
  merchant_id: 'quorvel',
  signature: randomUUID(),
  resign_intent: session,
  resign_url: `/sign/${session}`,
});

export const depositRoutes: Endpoints = (api, world) => {
  api.get('/billing/payment/deposit/:id/payment-system-types/', async (request) => {
    meInPath(request);
    return {
      payment_system_types_allowed_to_user: {
        payment_system_types: { bank_card: true },
        virtual_payment_services_types: { apple_pay: true, google_pay: true },
      },
    };
  });

  api.get('/billing/payment/deposit/:id/apple-pay-details/', async (request) => {
    meInPath(request);
    return { merchantIdentifier: 'merchant.test.quorvel' };
  });

  api.get('/billing/payment/deposit/:id/google-pay-details/', async (request) => {
    meInPath(request);
    return { merchantId: 'quorvel-test', gateway: 'solid' };
  });

  api.get('/billing/payment/deposit/gateways/', async (request) => {
    const { deposit_gateway: chosen } = world.state.remoteConfig;
    const isChosen = ({ value }: (typeof gateways)[number]) => value === chosen;
    const sorted = [...gateways.filter(isChosen), ...gateways.filter((one) => !isChosen(one))];
    // Asked again, the server offers another gateway first.
    const isSecondAsk = validate(choice, request.query).brute_force === 'true';
    const [first, ...others] = sorted;
    return { gateways: isSecondAsk ? [...others, first] : sorted, is_limitation_logic: false };
  });

  api.get('/billing/payment/deposit/check-pending-exists/', async (request) => ({
    exists: pendingOf(world, me(request).user.id) !== undefined,
  }));

  const start = async (request: FastifyRequest): Promise<DepositResult> => {
    const { method } = validate(methodPath, request.params);
    const { amount, request_id, billing_id, signature } = validate(order, request.body);
    const account = me(request);
    const { force } = request.query as { force?: string };
    if (force === 'false' && pendingOf(world, account.user.id)) {
      refuse('pending_deposit', 'You already have a pending transaction.');
    }
    const gateway = methods.exclude([...WALLETS]).safeParse(method).data ?? 'solid';
    const card = account.cards.find(
      (one) => one.gateway === gateway && String(one.billing_id) === String(billing_id),
    );
    if (billing_id !== undefined && !card) refuseField('billing_id', 'This card was not found.');

    const transaction = book(world, account, {
      amount,
      description: 'Deposit to your balance',
      transaction_type: 'deposit',
      state: 'pending',
      can_get_receipt: false,
      descriptor: 'QUORVEL',
    });
    const deposit: Deposit = {
      userId: account.user.id,
      gateway,
      transaction,
      session: randomUUID(),
      isCharged: false,
      isUnsigned: false,
      isTold: false,
    };
    world.state.deposits.push(deposit);

    const payer = card?.card ?? (gateway === method ? undefined : (signature ?? ''));
    if (payer !== undefined) deposit.cardOutcome = cardOutcomeOf(payer);
    // Solid charges a known card at once. The others show a page first, except `mcb_token` if the
    // card has to be signed again.
    const needsPage =
      gateway !== 'solid' && !(gateway === 'mcb_token' && deposit.cardOutcome === 'resign');
    if (deposit.cardOutcome && !needsPage) charge(world, deposit, deposit.cardOutcome);
    const isDeclined = transaction.state === 'error';
    const isSigned = gateway === 'mcb_token' && deposit.isUnsigned;

    const result: DepositResult = {
      success: !isDeclined,
      state: isSigned ? '3ds' : isDeclined ? 'error' : 'pending',
      transaction_id: transaction.id,
      request_id,
      gateway,
      merchant: 'quorvel',
      ...(isSigned && { html_body: signingForm(world.origin, deposit.session) }),
      ...(!deposit.isCharged && { session_id: deposit.session }),
      data: {
        merchant_id: 'quorvel',
        signature: randomUUID(),
        payment_intent: deposit.session,
        form_url: `${world.origin}/billing/pay/${deposit.session}`,
        ...(deposit.cardOutcome === 'secure' && deposit.isUnsigned && signing(deposit)),
      },
    };
    world.stream.send(account.user.id, { stream: 'deposit_request', payload: result });
    return result;
  };
  api.post('/billing/payment/:method/deposit/', start);
  api.post('/billing/payment/:method/deposit-process-request/', start);

  const own = (request: FastifyRequest, id: number) =>
    world.state.deposits.find(
      ({ userId, transaction }) => transaction.id === id && userId === me(request).user.id,
    ) ?? notFound('This deposit');

  api.get('/billing/payment/solid/deposit/:id', async (request): Promise<SolidDepositStatus> => {
    const deposit = own(request, Number((request.params as { id: string }).id));
    const { state } = deposit.transaction;
    if (deposit.isUnsigned) return { state: 'processing', data: signing(deposit) };
    if (state === 'success' || state === 'error') return { state, data: {} };
    return { state: deposit.cardOutcome === 'silent' ? 'success' : 'processing', data: {} };
  });

  api.get('/billing/payment/:method/:id/:status/', async (request) => {
    const { method, id, status } = validate(end, request.params);
    const deposit = own(request, id);
    if (deposit.gateway !== method) notFound('This deposit');
    if (deposit.cardOutcome === 'silent' && deposit.transaction.state === 'pending') {
      return new Promise(() => undefined);
    }
    if (method === 'mcb_token' && status === 'done' && deposit.isUnsigned) {
      const html_body = signingForm(world.origin, deposit.session);
      return { id, gateway: method, amount: deposit.transaction.amount, state: '3ds', html_body };
    }
    return finish(world, deposit, status);
  });
};
