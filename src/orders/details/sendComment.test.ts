import type * as AuthModule from '@/core/auth';
import { addComment } from '../../../backend/orders/comments';
import { testBackend } from '../../../scripts/testBackend';
import type * as SendModule from './sendComment';

const ORDER = 40_342;
const TEXT = 'Is the table & its text done?';

const backend = testBackend();
let sendComment: typeof SendModule.sendComment;

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ sendComment } = require('./sendComment'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

it('sends the words of an older comment again, but not those that an earlier try has brought', async () => {
  const order = backend.state.orders.find(({ id }) => id === ORDER);
  if (!order) throw new Error('There is no such order');
  const count = () => backend.state.comments.filter(({ orderId }) => orderId === ORDER).length;
  const since = addComment(backend, order, TEXT).create_date;
  const before = count();
  expect(await sendComment(ORDER, TEXT, since)).toBe(true);
  expect(count()).toBe(before + 1);

  for (const comment of backend.state.comments) comment.text = comment.text.replace('&', '&amp;');
  addComment(backend, order, 'Written on another phone');
  expect(await sendComment(ORDER, TEXT, since)).toBe(true);
  expect(count()).toBe(before + 2);

  expect(await sendComment(ORDER, TEXT)).toBe(true);
  expect(count()).toBe(before + 3);
});
