import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

const balance = (title: string) => ({
  load: () => import('./BalanceScreen'),
  options: () => ({ title }),
});

const editForm = (title: string) => ({
  load: () => import('./paymentAccountForms/EditPaymentAccount'),
  options: () => ({ title }),
});

/** Opened from the balance, both in the account tab and above the tabs. */
const overBalance = {
  TransactionDetailsScreen: {
    load: () => import('./TransactionDetails'),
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
    options: () => ({ title: translate('REFUND.REQUEST_REFUND') }),
  },
  RequestWithdrawScreen: {
    load: () => import('./withdraw/RequestWithdrawScreen'),
    options: () => ({ title: 'Request withdraw' }),
  },
  UserBalanceScreen: balance(translate('ADD_FUNDS.BALANCE')),
  ...overBalance,
  BankCardInfo: editForm('Bank card'),
  BankAccountInfo: editForm('Bank account'),
  PayoneerInfo: editForm('Payoneer account'),
  MPesaInfo: editForm('M-Pesa'),
  PayPalInfo: editForm('PayPal'),
  AddPaymentAccount: {
    load: () => import('./paymentAccountForms/AddPaymentAccount'),
    options: () => ({ title: translate('PAYMENT_ACCOUNTS.ADD_PAYMENT_ACCOUNT') }),
  },
});

/** Screens in the account tab. */
export const payoutAccountRoutes = defineRoutes({
  BalanceScreen: balance(translate('TRANSACTION.BALANCE')),
  ...overBalance,
});
