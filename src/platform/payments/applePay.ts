import type { ApplePayRequest, ApplePayToken } from './applePayData';

export type { ApplePayToken } from './applePayData';

export const hasApplePay = false;

/** Only iPhones have the sheet. */
export async function applePay(_request: ApplePayRequest) {
  return { canPay: false, pay: async (): Promise<ApplePayToken | undefined> => undefined };
}
