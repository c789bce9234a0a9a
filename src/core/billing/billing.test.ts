import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as SocketModule from '../live/socket';
import type { DepositRequest } from '../records/billing';
import { Storage } from '../storage';
import type * as BillingModule from '.';

const backend = testBackend();
let Billing: typeof BillingModule.Billing;
let Ws: typeof SocketModule.Ws;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('../auth');
  ({ Billing } = require('.'));
  ({ Ws } = require('../live/socket'));
  const { email, password } = backend.accounts.customer;
  await Storage.clear();
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});

describe('money', () => {
  it.each([
    [1999, 19.99],
    [5, 0.05],
    [-250, -2.5],
    [undefined, NaN],
  ])('%p cents are %p dollars', (cents, dollars) => {
    expect(Billing.unAmount(cents)).toBe(dollars);
  });

  it.each([
    [19.99, 1999],
    ['0.3', 30],
    ['12.5', 1250],
    ['', 0],
    [10.005, 1001],
    [1.1 * 3, 330],
  ])('%p dollars travel as %p cents', (dollars, cents) => {
    expect(Billing.toAmount(dollars)).toBe(cents);
  });

  it('loses no cent on the way to the screen and back', () => {
    for (let cents = 0; cents <= 300_000; cents += 1) {
      if (Billing.toAmount(Billing.unAmount(cents)) !== cents) throw new Error(`Lost: ${cents}`);
    }
  });

  it.each([
    [0, '$0.00'],
    [1234.5, '$1,234.50'],
    [-1234567.891, '$1,234,567.89'],
    [999, '$999.00'],
  ])('%p dollars are shown as %p', (dollars, text) => {
    expect(Billing.toMask(dollars)).toBe(text);
  });

  it('shows what somebody owes with a minus', () => {
    expect([-1250, 1250, undefined].map(Billing.inDollars)).toEqual(['-$12.50', '$12.50', '']);
  });
});

it('deposits whole cents and reports the answer of the stream', async () => {
  Ws.start();
  await until(() => backend.stream.connections() > 0);
  const answers: unknown[] = [];
  const answered = new Promise<void>((resolve) => {
    Billing.wsCallback('deposit_request').subscribe((answer) => {
      answers.push(answer);
      resolve();
    });
  });
  const request: DepositRequest = { amount: '19.999', deposit_method: 'solid', request_id: 'a-1' };
  backend.stream.send(backend.accounts.customer.id, { stream: 'wallet', payload: { balance: 1 } });
  const reply = await Billing.postDepositPayment(request);
  await answered;
  Ws.close();
  expect(answers).toEqual([reply]);
  expect(backend.requests.at(-1)).toMatchObject({
    path: '/billing/payment/solid/deposit/',
    query: { force: 'false' },
    body: { amount: 2000, device: 'app_android' },
  });
});

describe('what a payment page says in its address', () => {
  const paths = () => backend.requests.map(({ path }) => path);

  it('is sent to the server as a query and cannot change the path', async () => {
    await Billing.billingExecute('nmi', 'done', '12', 'id=12&next=/auth/logout/').catch(() => {});
    expect(backend.requests.at(-1)).toMatchObject({
      path: '/billing/payment/nmi/12/done/',
      query: { id: '12', next: '/auth/logout/' },
    });
  });

  it.each([
    ['../../auth/logout', 'done', '12'],
    ['nmi', '../../../auth/logout', '12'],
    ['nmi', 'done', '../../../auth/logout/?'],
    ['nmi', 'done', '..'],
    ['nmi', 'done', ''],
    ['toString', 'done', '12'],
  ])('never leads the request elsewhere: %p %p %p', async (system, status, id) => {
    const before = paths();
    await expect(Billing.billingExecute(system, status, id, 'a=1')).rejects.toBeDefined();
    expect(paths()).toEqual(before);
  });
});

it.each([
  ['embgateway', 'deposit-process-request'],
  ['nmi', 'deposit'],
] as const)('charges a remembered card of %s at its own address', async (gateway, step) => {
  const card = { billing_id: 1, request_id: 'a-2', amount: 500, device: 'app_android' } as const;
  await Billing.nmiDepositProcess({ ...card, gateway }).catch(() => {});
  expect(backend.requests.at(-1)?.path).toBe(`/billing/payment/${gateway}/${step}/`);
});

it('names the states of transactions', () => {
  const labels = ['success', 'pending', 'failed', 'error', 'new'].map(Billing.transactionsState);
  const failed = 'Transaction failed';
  expect(labels).toEqual(['Successful', 'Pending', failed, failed, undefined]);
});
