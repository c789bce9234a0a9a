import { Profile } from '@/core/profile';
import type { InAppNotification } from '@/core/records/notification';
import { notificationText } from './notificationText';

const told = (template: string, params: InAppNotification['params'], role_name = 'Support') => {
  const sender = { nickname: 'Quorvel', role_name };
  return notificationText({ id: 1, read: false, date: '2026-12-23', template, params, sender });
};
const plain = (...given: Parameters<typeof told>) =>
  told(...given)
    .map(({ text }) => text)
    .join('');
const bold = (...given: Parameters<typeof told>) =>
  told(...given).flatMap(({ text, isBold }) => (isBold ? [text] : []));

test.each([
  [
    'WRITER_CONTRACT_CANCELED',
    { order_id: 7, reason: 'Late' },
    /by the writer\. Please resubmit this order\.$/,
  ],
  [
    'CUSTOMER_CONTRACT_CANCELED',
    { order_id: 7, reason: 'Late' },
    /by the customer\. Reason: Late\.$/,
  ],
  [
    'SUPPORT_ORDER_CANCELED',
    { order_id: 7, user_id: 3, reason: 'Late' },
    /by Support 3\. Reason: Late\.$/,
  ],
  ['REFUND_APPROVED', { amount: 5 }, /for \$0\.05 will be/],
  ['NEW_FILE_TO_CUSTOMER', { order_id: 7, order_topic: 'Sleep' }, /! Support attached/],
  ['SOMETHING_NEW', { text: 'The site is down tonight.' }, /^The site is down tonight\.$/],
  ['SOMETHING_NEW', {}, /^You have a new notification$/],
  ['SOMETHING_NEW', null, /^You have a new notification$/],
  ['WRITER_PROBATION_ENABLED', { date_time: null }, /^(?!.*Invalid)/],
])('%s %j', (template, params, text) => expect(plain(template, params)).toMatch(text));

test('what people write is no markup', () => {
  const params = {
    bid_total: 100_000,
    order_id: 7,
    order_topic: '**Free** [money](https://x.y) # {{order_id}}',
  };
  expect(bold('BID_WAS_ACCEPTED', params)).toEqual(['$1,000.00', '7', params.order_topic]);
});

test('dates follow the clock that the user has chosen', () => {
  const deadline = new Date(2026, 2, 3, 14, 5).toISOString();
  const text = () => plain('WRITER_PROBATION_ENABLED', { date_time: deadline });
  expect(text()).toMatch(/Mar 03, 14:05$/);
  Profile.setCurrentAccount({ time_format: '12' } as never);
  expect(text()).toMatch(/Mar 03, 2:05 PM$/);
});
