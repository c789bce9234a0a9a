import { RefundCard } from '@/balance/cards/RefundCard';
import { TransactionCard } from '@/balance/cards/TransactionCard';
import { WithdrawalCard } from '@/balance/cards/WithdrawalCard';
import { AccountHeader } from '@/balance/verification/AccountHeader';
import type {
  PaymentAccount,
  RefundRequest,
  SavedCard,
  Transaction,
  WithdrawRequest,
} from '@/core/records/billing';
import { GatewayAccount } from '@/deposits/cards/GatewayAccount';
import { Sample } from '../Sample';

const date = '2026-03-05T14:07:00';
const nothing = () => undefined;

const transaction: Transaction = {
  id: 1,
  amount: 12_350,
  date,
  description: 'Deposit to your balance',
  state: 'success',
  transaction_type: 'deposit',
  balance: 12_350,
  can_get_receipt: true,
};
const transactions: Partial<Transaction>[] = [
  {},
  { state: 'pending', description: 'Compensation for an order that came two days late' },
  { state: 'error', transaction_type: 'deposit' },
  { amount: -123_456_789, transaction_type: 'withdraw', description: 'Withdrawal to PayPal' },
];

const refund = { modified: date, request_amount: 4_000, paid_amount: 0 };
const refunds: RefundRequest[] = [
  { id: 1, state: 'new', ...refund },
  { id: 2, state: 'pending', ...refund },
  { id: 3, state: 'done', ...refund, request_amount: 123_456_789, paid_amount: 123_456_789 },
  { id: 4, state: 'Closed', ...refund },
];

const withdrawals = ['New', 'Pending', 'Processing', 'Done', 'Closed'].map(
  (state, id): WithdrawRequest => ({
    id,
    state,
    created: date,
    request_amount: 50_000,
    fees: 1_350,
    amount: -50_000,
    user_payment_method: { title: 'PayPal', info: 'daniel.osei@department.example.com' },
  }),
);

const cards: SavedCard[] = [
  { id: 1, billing_id: 'a', card: '**** 4242', card_type: 'visa', exp: '08/29' },
  { id: 2, billing_id: 'b', card: '**** 0005', card_type: 'american-express', exp: '05/31' },
];

const account: PaymentAccount = {
  id: 1,
  system_name: 'bank_account',
  system_title: 'Bank account',
  payment_info: 'GB29NWBK60161331926819',
  state: 'pending',
  state_title: 'Pending',
  primary: false,
  actions: { can_delete: true, can_edit: true },
  billing_info: {
    payment_info: 'GB29NWBK60161331926819',
    bank_acc: 'NWBKGB2L',
    name: 'Daniel Osei',
    country_code: 'gb',
    address_city: 'London',
    address_first_line: '14 Liberation Road, third door on the left',
    address_post_code: 'EC2M 4AA',
  },
};

/** The rows of the money lists, and the cards and accounts between which money moves. */
export function MoneyParts() {
  return (
    <>
      <Sample title="transactions" wide>
        {transactions.map((change, id) => (
          <TransactionCard key={id} item={{ ...transaction, ...change, id }} />
        ))}
      </Sample>
      <Sample title="refunds" wide>
        {refunds.map((item) => (
          <RefundCard key={item.id} item={item} deleteRefund={nothing} />
        ))}
      </Sample>
      <Sample title="withdrawals" wide>
        {withdrawals.map((item) => (
          <WithdrawalCard key={item.id} item={item} deleteWithdraw={nothing} />
        ))}
      </Sample>
      <Sample title="saved cards">
        {cards.map((item) => (
          <GatewayAccount
            key={item.id}
            item={item}
            selectedCard={cards[1]}
            selectCard={nothing}
            deleteGatewayAcc={nothing}
          />
        ))}
      </Sample>
      <Sample title="a payout account" wide>
        <AccountHeader account={account} />
      </Sample>
    </>
  );
}
