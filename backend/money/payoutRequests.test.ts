import type { RefundRequest, WithdrawRequest } from '@/core/records/billing';
import { type Backend, startBackend } from '..';
import { type ApiClient, apiClient } from '../server/apiClient';
import { accountById } from '../server/world';
import { balanceOf } from './balance';
import { moneyOf } from './moneyOf';
import { requestSteps } from './payoutRequests';

let backend: Backend;
const clients: ApiClient[] = [];

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.reset());
afterEach(() => clients.splice(0).forEach((one) => one.close()));
afterAll(() => backend.close());

async function open(person: 'customer' | 'writer') {
  const { call } = await apiClient(backend, backend.accounts[person]).then((one) => {
    clients.push(one);
    return one;
  });
  const account = accountById(backend, backend.accounts[person].id);
  if (!account) throw new Error(`No ${person}`);
  return { call, account, start: balanceOf(account), money: moneyOf(backend) };
}

it('holds the money of a withdrawal with its fee until it is paid out', async () => {
  const { call, account, start, money } = await open('writer');
  const ask = { request_amount: 10_000 };
  const { body } = await call<WithdrawRequest>('POST', '/billing/withdraw/create/', ask);
  expect(body).toMatchObject({ state: 'New', fees: 350 });
  expect(start - balanceOf(account)).toBe(10_350);
  expect((await call('POST', '/billing/withdraw/create/', ask)).status).toBe(400);

  requestSteps.take(backend, account, body.id);
  expect((await call('POST', `/billing/withdraw/${body.id}/delete/`)).status).toBe(400);
  requestSteps.pay(backend, account, body.id);
  expect(start - balanceOf(account)).toBe(10_350);
  expect(account.transactions[0]).toMatchObject({ id: body.id, state: 'success', amount: -10_350 });
  expect(moneyOf(backend)).toBe(money);
});

it('gives back what is refused or canceled', async () => {
  const writer = await open('writer');
  const withdrawal = await writer.call<WithdrawRequest>('POST', '/billing/withdraw/create/', {
    request_amount: 10_000,
  });
  requestSteps.refuse(backend, writer.account, withdrawal.body.id);
  expect(balanceOf(writer.account)).toBe(writer.start);

  const customer = await open('customer');
  const refund = await customer.call<RefundRequest>('POST', '/billing/refund/create/', {
    request_amount: 2_000,
  });
  expect(customer.start - balanceOf(customer.account)).toBe(2_000);
  requestSteps.take(backend, customer.account, refund.body.id);
  await customer.call('POST', `/billing/refund/${refund.body.id}/delete/`);
  expect(customer.account.refunds[0]?.state).toBe('closed');
  expect(balanceOf(customer.account)).toBe(customer.start);
  expect(moneyOf(backend)).toBe(writer.money);
});
