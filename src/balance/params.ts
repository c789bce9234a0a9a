import type { ApplicationStepParams } from '@/auth/application/params';
import type { PaymentAccount, PaymentAccountType, Transaction } from '@/core/records/billing';

declare module '@/core/navigation' {
  interface Routes {
    RequestRefundScreen: undefined;
    RequestWithdrawScreen: undefined;
    UserBalanceScreen: undefined;
    BalanceScreen: undefined;
    TransactionDetailsScreen: { item: Transaction };
    BankCardInfo: { account: PaymentAccount };
    BankAccountInfo: { account: PaymentAccount };
    PayoneerInfo: { account: PaymentAccount };
    MPesaInfo: { account: PaymentAccount };
    PayPalInfo: { account: PaymentAccount };
    /** The token comes from the check of the user's password. */
    AddPaymentAccount: { type: PaymentAccountType; token: string };
    PaymentAccountList: ApplicationStepParams | undefined;
    PaymentAccountDetails: { account: PaymentAccount };
  }
}
