import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import type { OrderStreamPayload } from '@/core/records/frames';
import { inviteNotice, openTappedNotice } from './NotificationsHandler';

jest.mock('@/core/navigation');

const FULL = 'a'.repeat(35);

test.each([
  ['a topic that just fits', FULL, `#12-${FULL}`],
  ['a longer one', `${FULL}b`, `#12-${FULL}...`],
  ['none', undefined, '#12-'],
])('an invitation names its order: %s', (_, topic, end) => {
  expect(inviteNotice({ object: { id: 12, topic } })).toMatchObject({
    title: 'Invite to Order #12',
    text: `Customer invited you to the order: ${end}`,
    group: 'order12',
    data: { id: 12, type: 'order' },
  });
});

test('an invitation without an order posts nothing', () => {
  expect(inviteNotice({})).toBeUndefined();
  expect(inviteNotice({ object: { topic: 'Sleep' } } as OrderStreamPayload)).toBeUndefined();
});

test.each([
  { notice: { action: 'SETTINGS', data: { type: 'order', id: 1 } }, opens: 'NotificationSettings' },
  { notice: { data: { type: 'popup', order_id: 5, amount: 100 } }, opens: 'OrderScreen' },
  {
    notice: { data: { type: 'popup', order_id: 0, fine_amount: 100 } },
    opens: 'UserBalanceScreen',
  },
  { notice: { data: { type: 'popup' } }, opens: undefined },
  { notice: {}, opens: undefined },
])('a tap on $notice opens $opens, and nothing for a visitor', ({ notice, opens }) => {
  const user = jest.spyOn(Auth, 'currentUserValue', 'get').mockReturnValue(null);
  openTappedNotice(notice);
  expect(navigate).not.toHaveBeenCalled();
  user.mockReturnValue({ id: 1, role: 'writer', email: '', state: 'active' });
  openTappedNotice(notice);
  expect(jest.mocked(navigate).mock.lastCall?.[0]).toBe(opens);
  jest.mocked(navigate).mockClear();
});
