import type { ApplicationStepParams } from '@/auth/application/routes';
import type { PaymentAccount, PaymentAccountType, Transaction } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

interface EditedAccount {
  account: PaymentAccount;
  edit: true;
}

declare module '@/core/navigation' {
  interface Routes {
    RequestRefundScreen: undefined;
    RequestWithdrawScreen: undefined;
    UserBalanceScreen: undefined;
    BalanceScreen: undefined;
    TransactionDetailsScreen: { item: Transaction };
    BankCardInfo: EditedAccount;
    BankAccountInfo: EditedAccount;
    PayoneerInfo: EditedAccount;
    MPesaInfo: EditedAccount;
    PayPalInfo: EditedAccount;
    /** The token comes from the check of the user's password. */
    AddPaymentAccount: { type: PaymentAccountType; token: string };
    PaymentAccountList: ApplicationStepParams | undefined;
    PaymentAccountDetails: { account: PaymentAccount };
  }
}

const balance = (title: string) => ({
  load: () => import('./BalanceScreen'),
  options: () => ({ title }),
});
const editForm = (title: string) => ({
  load: () => import('./paymentAccountForms/EditPaymentAccount'),
  options: () => ({ title }),
});
/** What lies over the balance, in the account tab as well as over everything else. */
const overBalance = {
  TransactionDetailsScreen: {
    load: () => import('./details/TransactionDetails'),
    options: () => ({ title: translate('TRANSACTION.DETAILS') }),
  },
  PaymentAccountList: {
    load: () => import('./paymentAccounts/PaymentAccountList'),
    options: () => ({ title: translate('FINANCE.ACCOUNTS') }),
  },
  PaymentAccountDetails: {
    load: () => import('./verification/PaymentAccountDetails'),
    options: () => ({ title: translate('PAYMENTS.PAYMENT_ACCOUNT') }),
  },
};

export const balanceRoutes = defineRoutes({
  RequestRefundScreen: {
    load: () => import('./refund/RequestRefundScreen'),
    options: () => ({ title: 'Request refund' }),
  },
  RequestWithdrawScreen: {
    load: () => import('./withdraw/RequestWithdrawScreen'),
    options: () => ({ title: 'Request withdraw' }),
  },
  UserBalanceScreen: balance('Your balance'),
  ...overBalance,
  BankCardInfo: editForm('Bank card'),
  BankAccountInfo: editForm('Bank account'),
  PayoneerInfo: editForm('Payoneer account'),
  MPesaInfo: editForm('M-Pesa'),
  PayPalInfo: editForm('PayPal'),
  AddPaymentAccount: {
    load: () => import('./paymentAccountForms/AddPaymentAccount'),
    options: () => ({ title: 'Add payment account' }),
  },
});

/** In the account tab. */
export const payoutAccountRoutes = defineRoutes({
  BalanceScreen: balance(translate('TRANSACTION.BALANCE')),
  ...overBalance,
});
