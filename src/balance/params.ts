import type { ApplicationStepParams } from '@/auth/application/params';
import type { PaymentAccount, PaymentAccountType, Transaction } from '@/core/records/billing';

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
