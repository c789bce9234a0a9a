import type { ComponentType } from 'react';
import type { UserRole } from '@/core/records/user';
import type { TextKey } from '@/core/texts';
import { PayoutAccountsList } from './lists/PayoutAccountsList';
import { RefundsList } from './lists/RefundsList';
import { TransactionsList } from './lists/TransactionsList';
import { WithdrawalsList } from './lists/WithdrawalsList';

interface BalancePage {
  status: string;
  text: TextKey;
  List: ComponentType<{ title: string; amount?: number }>;
}

const transactions = { status: 'transactions', text: 'FINANCE.TRANSACTIONS' } as const;
/** Keeps the last row clear of the button that floats over the list. */
const ROOM_FOR_BUTTON = 80;

/** What each role finds on the balance screen. */
export const balancePages: Record<UserRole, BalancePage[]> = {
  customer: [
    {
      ...transactions,
      List: (props) => <TransactionsList {...props} roomBelow={ROOM_FOR_BUTTON} />,
    },
    { status: 'refunds', text: 'FINANCE.REFUNDS', List: RefundsList },
  ],
  writer: [
    { ...transactions, List: TransactionsList },
    { status: 'withdrawals', text: 'FINANCE.WITHDRAWAL', List: WithdrawalsList },
  ],
  applicant: [{ status: 'accounts', text: 'FINANCE.ACCOUNTS', List: PayoutAccountsList }],
};
