import { inviteNotice } from './NotificationsHandler';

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
  expect(inviteNotice({ object: { topic: 'Sleep' } })).toBeUndefined();
});
