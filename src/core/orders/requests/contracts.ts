import { Auth } from '../../auth';
import { Billing } from '../../billing';
import { HttpClient } from '../../http/httpClient';
import { path } from '../../http/path';
import type { CanceledType, FundsCheck } from '../../records/contract';

type Reason = CanceledType['id'];

const amount = (dollars: number | string) => ({ amount: Billing.toAmount(dollars) });

/** The money of a running contract, and its end. `percent` is what the writer gets in all. */
export const contractRequests = {
  contractPay: async (id: number, percent: number, confirmed: boolean) =>
    HttpClient.post(path`/order/${id}/contract/pay/`, { percent, confirmed }),

  contractFinish: async (
    id: number,
    percent: number,
    confirmed: boolean,
    cancellation_type?: Reason,
    description?: string,
    files_ids?: readonly number[],
  ) =>
    HttpClient.post(path`/order/${id}/contract/complete/`, {
      percent,
      cancellation_type,
      extra_data: { description },
      files_ids,
      confirmed,
    }),

  /** Only a customer decides about the money; a writer gives the reason alone. */
  contractCancel: async (
    id: number,
    percent?: number,
    confirmed?: boolean,
    cancellation_type?: Reason,
    description?: string,
    files_ids?: readonly number[],
  ) =>
    HttpClient.post<{ can_be_resubmitted?: boolean }>(path`/order/${id}/contract/cancel/`, {
      cancellation_type,
      extra_data: { description },
      ...(Auth.isCustomer && { percent, files_ids, confirmed }),
    }),

  /** This GET moves money: the time makes each address unique, so that no cached reply is used. */
  contractUndo: async (id: number, what: 'cancel' | 'complete') =>
    HttpClient.get(path`/order/${id}/contract/undo-${what}/`, { _: Date.now() }),

  checkFunds: async (id: number, dollars: number | string) =>
    HttpClient.post<FundsCheck>(path`/order/${id}/contract/add-funds/check/`, amount(dollars)),

  addFunds: async (id: number, dollars: number | string) =>
    HttpClient.post(path`/order/${id}/contract/add-funds/`, amount(dollars)),

  checkBonus: async (id: number, dollars: number | string) =>
    HttpClient.post<FundsCheck>(path`/order/${id}/contract/pay-bonus/check/`, amount(dollars)),

  addBonus: async (id: number, dollars: number | string) =>
    HttpClient.post(path`/order/${id}/contract/pay-bonus/`, amount(dollars)),

  /** The customer cancels an order that nobody is hired for yet. */
  cancelBidOrder: async (orderId: number, cancellation_type: Reason, description?: string) =>
    HttpClient.post(path`/order/bid/${orderId}/cancel_order/`, {
      cancellation_type,
      extra_data: { description },
    }),

  canceledTypes: async (id: number) =>
    HttpClient.get<CanceledType[]>(path`/order/${id}/canceled-types/`),

  getInvoice: async (id: number) =>
    HttpClient.get<{ link: string }>(path`/order/${id}/invoices/actual`),
};
