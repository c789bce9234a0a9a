import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { InfiniteList } from '../lists/infiniteList';
import type {
  PaymentAccount,
  PaymentAccountDetails,
  PaymentAccountType,
  PrimaryPaymentAccount,
} from '../records/billing';

interface NewPaymentAccount extends PaymentAccountDetails {
  system_name: PaymentAccount['system_name'];
  check_password_token: string;
}

/** What may be done with the files of a payout account. */
interface VerificationFileActions {
  actions: { is_upload: boolean; can_upload: boolean; is_delete: boolean; is_download: boolean };
}

/** The accounts to which withdrawals are paid. */
export const payoutAccountRequests = {
  getPaymentAccountTypes: () =>
    HttpClient.get<PaymentAccountType[]>('/billing/payment-accounts/types/'),

  createPaymentAccount: (body: NewPaymentAccount) =>
    HttpClient.post('/billing/payment-accounts/', body),

  getPaymentAccountItem: async (accountId: number) =>
    HttpClient.get<PaymentAccount>(path`/billing/payment-accounts/${accountId}/`),

  deletePaymentAccount: async (accountId: number) =>
    HttpClient.delete(path`/billing/payment-accounts/${accountId}/`),

  setPrimaryPaymentAccount: async (accountId: number) =>
    HttpClient.put(path`/billing/payment-accounts/${accountId}/set-as-primary/`),

  /** With the terms of a withdrawal. */
  getPaymentAccountPrimary: () =>
    HttpClient.get<PrimaryPaymentAccount>('/billing/payment-accounts/primary/'),

  updateCardInfo: async (accountId: number, details: PaymentAccountDetails) =>
    HttpClient.put(path`/billing/payment-accounts/${accountId}/update-billing-info/`, details),

  getVerificationFiles: <File extends object>(accountId: number) =>
    new InfiniteList<File, VerificationFileActions>(
      path`/billing/payment-accounts/file/${accountId}/file-list/`,
    ),
};
