import type {
  PaymentAccount,
  RefundRequest,
  SavedCard,
  Transaction,
  WithdrawRequest,
} from '@/core/records/billing';
import type { StoredUpload } from '../records/upload';
import { finishedOrders } from '../orders/seedOrders';
import { WRITER_ID } from '../records/people';
import { daysAgo } from '../server/daysAgo';

type Entry = Omit<Transaction, 'id' | 'balance' | 'state' | 'date' | 'can_get_receipt'> &
  Partial<Transaction> & { daysAgo: number };

/** Books the entries, oldest first, so that every balance follows from the one before. */
function ledger(firstId: number, entries: Entry[]): Transaction[] {
  let balance = 0;
  const rows = entries.map(({ daysAgo: days, ...entry }, index): Transaction => {
    const state = entry.state ?? 'success';
    if (state === 'success') balance += entry.amount;
    const can_get_receipt = state === 'success' && entry.transaction_type === 'deposit';
    return { ...entry, id: firstId + index, date: daysAgo(days), state, balance, can_get_receipt };
  });
  return rows.reverse();
}

export const balanceOf = (transactions: Transaction[]) => transactions[0]?.balance ?? 0;

const deposit = (amount: number, days: number): Entry => ({
  amount,
  daysAgo: days,
  description: 'Deposit to your balance',
  transaction_type: 'deposit',
  descriptor: 'QUORVEL',
});
const order = (amount: number, days: number, order_id: number): Entry => ({
  amount,
  daysAgo: days,
  description: `Payment for order #${order_id}`,
  transaction_type: amount < 0 ? 'debit' : 'credit',
  order: { order_id },
});

export const customerTransactions = () => {
  const paid = finishedOrders.toReversed().flatMap(({ id, total, paidDaysAgo }) => {
    const roundSum = Math.ceil(total / 1000) * 1000;
    return [deposit(roundSum, paidDaysAgo + 2), order(-total, paidDaysAgo, id)];
  });
  return ledger(70_100, [
    ...paid,
    {
      ...deposit(2_500, 4),
      state: 'error',
      reason: 'Insufficient funds',
      tips: 'Try another card or contact your bank.',
    },
    deposit(7_500, 3),
    {
      amount: 1_500,
      daysAgo: 2,
      description: 'Compensation for a late order',
      transaction_type: 'credit',
      order: { order_id: 40331 },
    },
  ]);
};

export const writerTransactions = () => {
  const past = Array.from({ length: 14 }, (_, index) =>
    order(3_150 + ((index * 2310) % 8000), 160 - index * 10, 40140 + index * 9),
  );
  return ledger(80_100, [
    ...past,
    {
      amount: -51_350,
      daysAgo: 18,
      description: 'Withdrawal to PayPal',
      transaction_type: 'withdraw',
    },
    order(7_480, 12, 40302),
    {
      amount: -500,
      daysAgo: 6,
      description: 'Fine for a missed deadline',
      transaction_type: 'debit',
      order: { order_id: 40302 },
    },
    order(5_265, 2, 40331),
  ]);
};

export const customerRefunds = (): RefundRequest[] => [
  {
    id: 7_302,
    state: 'done',
    request_amount: 4_000,
    paid_amount: 4_000,
    modified: daysAgo(64),
  },
];

export const writerWithdrawals = (): WithdrawRequest[] => [
  {
    id: 8_412,
    state: 'Done',
    created: daysAgo(19),
    request_amount: 50_000,
    fees: 1_350,
    amount: -50_000,
    user_payment_method: { title: 'PayPal', info: 'daniel.osei@example.com' },
  },
];

export const customerCards = (): (SavedCard & { gateway: string })[] => [
  {
    id: 9_101,
    billing_id: 'card-9101',
    gateway: 'solid',
    card: '4111******1111',
    card_type: 'visa',
    exp: '08/29',
  },
  {
    id: 9_102,
    billing_id: 'card-9102',
    gateway: 'solid',
    card: '5555******4444',
    card_type: 'mastercard',
    exp: '02/28',
  },
];

export const writerPayoutAccounts = (): PaymentAccount[] => [
  {
    id: 9_501,
    system_name: 'paypal',
    system_title: 'PayPal',
    payment_info: 'daniel.osei@example.com',
    state: 'verified',
    state_title: 'Verified',
    primary: true,
    actions: { can_delete: false, can_edit: false },
    billing_info: { payment_info: 'daniel.osei@example.com' },
  },
  {
    id: 9_502,
    system_name: 'bank_card',
    system_title: 'Bank card',
    payment_info: '4444',
    state: 'pending',
    state_title: 'Pending',
    primary: false,
    actions: { can_delete: true, can_edit: true },
    billing_info: {
      payment_info: '555555******4444',
      holder_name: 'Daniel Osei',
      exp_date: '11/29',
      country_code: 'gh',
      billing_city: 'Accra',
      billing_address: '14 Liberation Road',
    },
  },
];

/** What the writer has shown of the card under review. */
export const payoutPapers = (): StoredUpload[] => [
  {
    userId: WRITER_ID,
    place: 'payout/9502',
    path: 'portraits/2001.png',
    file: {
      id: 60_310,
      file_name: 'Card with passport.png',
      file_size: 21_340,
      file_content_type: 'image/png',
      state: 0,
      file_upload_date: daysAgo(1),
      file_download_date: null,
      actions: { can_delete: true, can_download: true },
    },
  },
];
