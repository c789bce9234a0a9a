import type { ApplicationStepParams } from '@/auth/application/routes';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    RequestRefundScreen: undefined;
    RequestWithdrawScreen: undefined;
    UserBalanceScreen: undefined;
    BankCardInfo: undefined;
    BankAccountInfo: undefined;
    PayoneerInfo: undefined;
    MPesaInfo: undefined;
    PayPalInfo: undefined;
    AddPaymentAccount: undefined;
    PaymentAccountList: ApplicationStepParams | undefined;
  }
}

const titled = (title: string) => ({
  load: () => import('@/ui/ComingScreen'),
  options: () => ({ title }),
});

export const balanceRoutes = defineRoutes({
  RequestRefundScreen: titled('Request refund'),
  RequestWithdrawScreen: titled('Request withdraw'),
  UserBalanceScreen: titled('Your balance'),
  BankCardInfo: titled('Bank card'),
  BankAccountInfo: titled('Bank account'),
  PayoneerInfo: titled('Payoneer account'),
  MPesaInfo: titled('M-Pesa'),
  PayPalInfo: titled('PayPal'),
  AddPaymentAccount: titled('Add payment account'),
});

/** In the account tab. */
export const payoutAccountRoutes = defineRoutes({
  PaymentAccountList: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: translate('FINANCE.ACCOUNTS') }),
  },
});
