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

/** What each role finds on the balance screen. */
export const balancePages: Record<UserRole, BalancePage[]> = {
  customer: [
    { ...transactions, List: TransactionsList },
    { status: 'refunds', text: 'FINANCE.REFUNDS', List: RefundsList },
  ],
  writer: [
    { ...transactions, List: TransactionsList },
    { status: 'withdrawals', text: 'FINANCE.WITHDRAWAL', List: WithdrawalsList },
  ],
  applicant: [{ status: 'accounts', text: 'FINANCE.ACCOUNTS', List: PayoutAccountsList }],
};
