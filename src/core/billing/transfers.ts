import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';

/** Receipts, refunds to customers and withdrawals of writers. Amounts are cents. */
export const transferRequests = {
  getReceipt: async (transactionId: number) =>
    HttpClient.get<{ link: string }>(path`/billing/transactions/${transactionId}/receipt/`),

  /** Rejects with the reason when no refund may be requested now. */
  checkButtonRefund: () => HttpClient.get('/billing/refund/check/'),

  createRefund: (request_amount: number) =>
    HttpClient.post('/billing/refund/create/', { request_amount: Math.round(request_amount) }),

  deleteRefundReq: async (requestId: number) =>
    HttpClient.post(path`/billing/refund/${requestId}/delete/`),

  /** Rejects with the reason when no withdrawal may be requested now. */
  checkWithdrawal: () => HttpClient.get('/billing/withdraw/check/'),

  postWithdrawPayment: (request_amount: number) =>
    HttpClient.post('/billing/withdraw/create/', { request_amount: Math.round(request_amount) }),

  deleteWithdrawReq: async (requestId: number) =>
    HttpClient.post(path`/billing/withdraw/${requestId}/delete/`),
};
