import { ownId } from '../auth/session';
import { ApiError } from '../http/apiError';
import { HttpClient } from '../http/httpClient';
import { idFrom } from '../http/idFrom';
import { path } from '../http/path';
import { isIOS } from '../isIOS';
import type {
  AllowedPaymentTypes,
  ApplePayDetails,
  DepositBody,
  DepositGateway,
  DepositMethod,
  DepositOutcome,
  DepositRequest,
  DepositResult,
  GatewayList,
  GooglePayDetails,
  PaymentCallbackStatus,
  SolidDepositStatus,
} from '../records/billing';
import { money } from './money';

/** Gateways that may send the user back to the app with the payment's result in the address. */
const SYSTEMS: readonly string[] = ['nmi', 'embgateway'] satisfies DepositGateway[];
const PLAIN_WORD = /^[a-z]+$/i;

/** A deposit with a card that an NMI gateway remembers. */
interface SavedCardDeposit {
  billing_id: string | number;
  request_id: string;
  /** Cents. */
  amount: number;
  device: DepositBody['device'];
  gateway: DepositGateway;
  phone?: string;
}

export const depositRequests = {
  getPaymentTypes: async () =>
    HttpClient.get<AllowedPaymentTypes>(
      path`/billing/payment/deposit/${ownId()}/payment-system-types/`,
    ),

  getApplePayDetails: async () =>
    HttpClient.get<ApplePayDetails>(path`/billing/payment/deposit/${ownId()}/apple-pay-details/`),

  getGooglePayDetails: async () =>
    HttpClient.get<GooglePayDetails>(path`/billing/payment/deposit/${ownId()}/google-pay-details/`),

  getGateways: (brute_force = false, gpay = false, apple_pay = false) =>
    HttpClient.get<GatewayList>('/billing/payment/deposit/gateways/', {
      brute_force,
      gpay,
      apple_pay,
    }),

  /** Whether a deposit of the user is still pending. */
  checkDoubleTransaction: () =>
    HttpClient.get<{ exists: boolean }>('/billing/payment/deposit/check-pending-exists/'),

  /** Starts a deposit; `force` does so although another one is pending. */
  postDepositPayment: async (request: DepositRequest, force = false) =>
    HttpClient.post<DepositResult>(
      path`/billing/payment/${request.deposit_method}/deposit/?force=${String(force)}`,
      {
        ...request,
        amount: money.toAmount(request.amount),
        device: isIOS ? 'app_ios' : 'app_android',
      } satisfies DepositBody,
    ),

  nmiDepositProcess: async (body: SavedCardDeposit) => {
    const step = body.gateway === 'embgateway' ? 'deposit-process-request' : 'deposit';
    const amount = Math.round(body.amount);
    return HttpClient.post(path`/billing/payment/${body.gateway}/${step}/`, { ...body, amount });
  },

  getSolidUrl: async (requestId: number | string) =>
    HttpClient.get<SolidDepositStatus>(path`/billing/payment/solid/deposit/${requestId}`),

  /** Tells the server how a gateway's page ended. */
  postBillingPaymentCallback: async (
    params: Record<string, unknown> | undefined,
    system: DepositMethod,
    requestId: number | string,
    status: PaymentCallbackStatus,
  ) =>
    HttpClient.get<DepositOutcome>(
      path`/billing/payment/${system}/${requestId}/${status}/`,
      params,
    ),

  /**
   * The same, with the values in the address of a gateway's page. Anybody can write such an
   * address, so its values must not lead this signed-in request to another endpoint.
   */
  billingExecute: async (system: string, status: string, requestId: string, query: string) => {
    if (!SYSTEMS.includes(system) || !PLAIN_WORD.test(status) || !idFrom(requestId)) {
      throw new ApiError('refused', {
        message: 'The payment page answered with an unknown address',
      });
    }
    return HttpClient.get<DepositOutcome>(
      `${path`/billing/payment/${system}/${requestId}/${status}/`}?${query}`,
    );
  },
};
