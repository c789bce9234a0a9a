import type {
  PaymentAccount,
  RefundRequest,
  SavedCard,
  Transaction,
  WithdrawRequest,
} from '@/core/records/billing';
import type { OrderRow } from '../records/order';
import { CUSTOMER_ID, WRITER_ID } from '../records/people';
import { UNREVIEWED } from '../records/seededOrders';
import type { StoredUpload } from '../records/upload';
import { daysAgo } from '../server/daysAgo';
import { partsOf } from './contractFigures';

const DAY_MS = 86_400_000;
/** A request has the number of the transaction that paid it. */
const REFUND_ID = 7_302;
const WITHDRAWAL_ID = 8_412;

type Entry = Omit<Transaction, 'id' | 'balance' | 'state' | 'date' | 'can_get_receipt'> &
  Partial<Transaction> & { daysAgo: number };

/** Books the entries, oldest first, so that every balance follows from the one before. */
function ledger(firstId: number, entries: Entry[]): Transaction[] {
  let balance = 0;
  const rows = entries.map(({ daysAgo: days, ...entry }, index): Transaction => {
    const state = entry.state ?? 'success';
    if (state === 'success') balance += entry.amount;
    const can_get_receipt = state === 'success' && entry.transaction_type === 'deposit';
    const date = daysAgo(days);
    return { id: firstId + index, ...entry, date, state, balance, can_get_receipt };
  });
  return rows.reverse();
}

const deposit = (amount: number, days: number): Entry => ({
  amount,
  daysAgo: days,
  description: 'Deposit to your balance',
  transaction_type: 'deposit',
  descriptor: 'QUORVEL',
});

const age = (date: string) => (Date.now() - Date.parse(date)) / DAY_MS;

/** What somebody paid or earned with an order. */
function entriesOf(userId: number, { id, customerId, contract }: OrderRow): Entry[] {
  const isCustomer = customerId === userId;
  if (!contract || (!isCustomer && contract.writerId !== userId)) return [];
  return contract.moves.flatMap(({ kind, amount, date }, index, moves): Entry[] => {
    const before = { ...contract, moves: moves.slice(0, index) };
    const share = partsOf(before, kind, amount)[isCustomer ? 'customer' : 'writer'];
    if (share === 0) return [];
    const entry: Entry = {
      amount: share,
      daysAgo: age(date),
      description: `${kind === 'refund' ? 'Refund' : 'Payment'} for order #${id}`,
      transaction_type: share < 0 ? 'debit' : 'credit',
      order: { order_id: id },
    };
    if (share > 0) return [entry];
    // The customer tops up the balance in round sums.
    return [deposit(Math.ceil(-share / 1000) * 1000, entry.daysAgo + 0.1), entry];
  });
}

const OTHER: Record<number, () => Entry[]> = {
  [CUSTOMER_ID]: () => [
    {
      ...deposit(2_500, 4),
      state: 'error',
      reason: 'Insufficient funds',
      tips: 'Try another card or contact your bank.',
    },
    deposit(4_000, 70),
    {
      id: REFUND_ID,
      amount: -4_000,
      daysAgo: 64,
      description: 'Refund to your card',
      transaction_type: 'refund',
    },
    deposit(7_500, 1),
    {
      amount: 1_500,
      daysAgo: 0.8,
      description: 'Compensation for a late order',
      transaction_type: 'credit',
      order: { order_id: UNREVIEWED },
    },
  ],
  [WRITER_ID]: () => [
    ...Array.from({ length: 14 }, (_, index): Entry => {
      const order_id = 40_040 + index * 9;
      return {
        amount: 3_150 + ((index * 2310) % 8000),
        daysAgo: 290 - index * 10,
        description: `Payment for order #${order_id}`,
        transaction_type: 'credit',
        order: { order_id },
      };
    }),
    {
      amount: -51_350,
      daysAgo: 18,
      id: WITHDRAWAL_ID,
      description: 'Withdrawal to PayPal',
      transaction_type: 'withdraw',
    },
    {
      amount: -500,
      daysAgo: 4,
      description: 'Fine for a missed deadline',
      transaction_type: 'debit',
      order: { order_id: 40_298 },
    },
  ],
};

/** All money of a person: what the orders moved, and the rest. */
export function seedTransactions(userId: number, orders: OrderRow[]): Transaction[] {
  const entries = [
    ...orders.flatMap((row) => entriesOf(userId, row)),
    ...(OTHER[userId]?.() ?? []),
  ];
  const firstId = 70_000 + (userId % 10_000) * 100;
  return ledger(
    firstId,
    entries.sort((one, other) => other.daysAgo - one.daysAgo),
  );
}

export const customerRefunds = (): RefundRequest[] => [
  {
    id: REFUND_ID,
    state: 'done',
    request_amount: 4_000,
    paid_amount: 4_000,
    modified: daysAgo(64),
  },
];

export const writerWithdrawals = (): WithdrawRequest[] => [
  {
    id: WITHDRAWAL_ID,
    state: 'Done',
    created: daysAgo(19),
    request_amount: 50_000,
    fees: 1_350,
    amount: -50_000,
    user_payment_method: { title: 'PayPal', info: 'daniel.osei@example.com' },
  },
];

const savedCard = (id: number, gateway: string, card: string, card_type: string, exp: string) => ({
  id,
  billing_id: `card-${id}`,
  gateway,
  card,
  card_type,
  exp,
});

/** The customer's saved cards. The gateways `mcb` and `nmi` have none. */
export const customerCards = (): (SavedCard & { gateway: string })[] => [
  savedCard(9_101, 'solid', '424242******4242', 'visa', '08/29'),
  savedCard(9_102, 'solid', '5555 5555 5555 4444', 'mastercard', '02/28'),
  savedCard(9_103, 'solid', '400000******0002', 'visa', '11/30'),
  savedCard(9_104, 'solid', '400000******3220', 'visa', '11/30'),
  savedCard(9_105, 'solid', '400002******3184', 'visa', '11/30'),
  savedCard(9_111, 'mcb_token', '424242******4242', 'visa', '08/29'),
  savedCard(9_112, 'mcb_token', '400002******3184', 'visa', '11/30'),
  savedCard(9_121, 'embgateway', '424242******4242', 'visa', '08/29'),
  {
    ...savedCard(9_122, 'embgateway', '378282*****0005', 'american-express', '05/31'),
    need_avs_check: true,
    need_add_phone: true,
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
    payment_info: '5555555555554444',
    state: 'pending',
    state_title: 'Pending',
    primary: false,
    actions: { can_delete: true, can_edit: true },
    billing_info: {
      payment_info: '5555555555554444',
      holder_name: 'Daniel Osei',
      exp_date: '11/29',
      country_code: 'gh',
      billing_city: 'Accra',
      billing_address: '14 Liberation Road',
    },
  },
];

/** The documents of the writer's payout card that is under review. */
export const payoutDocuments = (): StoredUpload[] => [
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
