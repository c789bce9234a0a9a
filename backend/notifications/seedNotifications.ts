import type { NotificationRow } from '../records/notification';
import { CUSTOMER_ID, WRITER_ID } from '../records/people';
import { PRIVATE, RUNNING, UNREVIEWED } from '../records/seededOrders';
import { daysAgo } from '../server/daysAgo';

type Told = [
  userId: number,
  template: string,
  params: NotificationRow['params'],
  days: number,
  read?: true,
];

const TOLD: Told[] = [
  [CUSTOMER_ID, 'NEW_FILE', { order_id: RUNNING, role_name: 'Writer' }, 0.2],
  [CUSTOMER_ID, 'RATE_WRITER', { order_id: UNREVIEWED, nickname: 'Dr. Osei' }, 7],
  [CUSTOMER_ID, 'REFUND_APPROVED', { amount: 4_000 }, 64],
  [CUSTOMER_ID, 'REFUND_DONE', { refund_amount: 4_000 }, 64, true],
  [WRITER_ID, 'WRITER_INVITE', { customer_id: CUSTOMER_ID, order_id: PRIVATE }, 0.3],
  [WRITER_ID, 'BIDDING_ORDER_UPDATE', { order_id: 41_107 }, 0.1],
  [
    WRITER_ID,
    'PAYMENT_RELEASED_TO_ORDER',
    { order_id: RUNNING, amount: 2_170, percent: '25%' },
    1.1,
  ],
  [WRITER_ID, 'BID_DECLINED', { order_id: 41_104 }, 0.2],
  [WRITER_ID, 'WITHDRAW_REQUEST_PROCESSED', { amount: 50_000 }, 18],
  [WRITER_ID, 'PAYMENT_ACCOUNT_APPROVED', {}, 90, true],
];

/** Newest first. */
export const seedNotifications = (): NotificationRow[] =>
  TOLD.map(([userId, template, params, days, read = false], index) => ({
    id: 67_001 + index,
    userId,
    read,
    date: daysAgo(days),
    template,
    params,
    sender: { nickname: 'Quorvel', role_name: 'Support' },
  })).sort((one, other) => other.date.localeCompare(one.date));
