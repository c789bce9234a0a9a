import type * as AuthModule from '@/core/auth';
import type { Order } from '@/core/records/order';
import { testBackend } from '../../../scripts/testBackend';
import type * as RequestModule from './requestEnd';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let requestEnd: typeof RequestModule.requestEnd;

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ requestEnd } = require('./requestEnd'));
});

const order = { id: 40_344 } as Order;
const end = { order, comment: 'Nothing has come for a week.', confirmed: true };

it.each([
  ['customer', 69, { value: 6 }, 'CANCELED'],
  ['customer', 70, { value: 6 }, 'COMPLETED'],
  ['writer', undefined, { value: 'NO_TIME', id: 31 }, 'CANCELED'],
] as const)('a %s ends a contract at %p per cent', async (...row) => {
  const [name, percent, reason, status] = row;
  backend.reset();
  const { email, password } = backend.accounts[name];
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);

  const isCustomer = name === 'customer';
  const chosen = { title: 'The reason', ...reason };
  await requestEnd({ ...end, percent, reason: chosen, files: [], isCustomer });
  expect(backend.state.orders.find(({ id }) => id === order.id)).toMatchObject({
    status,
    cancellation: { by: backend.accounts[name].id, reason: isCustomer ? 6 : 31 },
  });
});
