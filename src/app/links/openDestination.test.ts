import { Auth } from '@/core/auth';
import { resumed, session } from '@/core/auth/session';
import { later } from '@/core/later';
import { navigate, turnTo } from '@/core/navigation';
import { openTappedNotice } from '../notices/NotificationsHandler';
import { navigatePush } from '../notices/tappedPush';
import { handleDeepLink } from './handleDeepLink';

jest.mock('@/core/navigation');

const link = (path: string) => () => handleDeepLink(`https://app.example.com/${path}`);
const notice = (data: Record<string, unknown>) => () => openTappedNotice({ data });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  const user = { id: 1, role: 'writer', email: '', state: 'active' } as const;
  jest.spyOn(Auth, 'currentUserValue', 'get').mockReturnValue(user);
  jest.mocked(navigate).mockClear();
  jest.mocked(turnTo).mockClear();
});

it.each([
  ['a push', () => navigatePush({ type: 'order', id: '123' }), {}],
  ['a notice', notice({ type: 'order', id: 123 }), { status: 'available' }],
  ['a link', link('customer/order/123/chat'), { showPrivateModal: false }],
  ['a question', link('order/123?switch_to_open=True'), { showPrivateModal: true }],
])('%s opens an order by its number', async (_, open, more) => {
  open();
  await new Promise(setImmediate);
  expect(jest.mocked(navigate).mock.calls).toEqual([['OrderScreen', { id: 123, ...more }]]);
});

it.each([
  ['a push', () => navigatePush({ type: 'chat', chat_id: '7', id: '123' })],
  ['a notice', notice({ type: 'message', chat_id: 7, order_id: '123' })],
])('%s opens a chat by its number', (_, open) => {
  open();
  const params = { chat: { chat_id: 7, order_id: 123 }, order_id: 123 };
  expect(jest.mocked(turnTo).mock.calls).toEqual([
    ['Chat', params, expect.any(Function), 'OrderScreen'],
  ]);
});

it.each([
  ['a path', () => navigatePush({ type: 'order', id: '../user' })],
  ['no id', () => navigatePush({ type: 'chat' })],
  ['a record', notice({ type: 'order', id: { id: 1 } })],
  ['another notation', notice({ type: 'message', chat_id: '0x1f' })],
  ['a word', link('customer/order/new')],
])('%s in place of an id opens nothing', async (_, open) => {
  open();
  await new Promise(setImmediate);
  expect(navigate).not.toHaveBeenCalled();
  expect(turnTo).not.toHaveBeenCalled();
});

it('a push that is tapped while its user has to sign in again opens after that', async () => {
  session.isInterrupted = true;
  navigatePush({ type: 'order', id: '123' });
  await later(0);
  expect(navigate).not.toHaveBeenCalled();
  session.isInterrupted = false;
  resumed.next();
  expect(navigate).toHaveBeenCalledWith('OrderScreen', { id: 123 });
});
