import { settings } from '../settings/settings';
import type { ApplePayRequest, ApplePayToken } from './applePayData';

export type { ApplePayToken } from './applePayData';

// The phone takes payments only for the merchant that the app was built for.
const merchant = settings.APPLE_MERCHANT_ID;

export const hasApplePay = Boolean(merchant);

/** How the phone's module tells that the user has closed the sheet. */
const CLOSED = 'payment_error';

/** Apple's payment sheet. Rejects when the phone has no wallet to ask. */
export async function applePay({ label, amount }: ApplePayRequest) {
  const { PaymentRequest, PaymentMethodNameEnum, SupportedNetworkEnum, PaymentComplete } =
    await import('@rnw-community/react-native-payments');
  const request = new PaymentRequest(
    [
      {
        supportedMethods: PaymentMethodNameEnum.ApplePay,
        data: {
          countryCode: 'US',
          currencyCode: 'USD',
          merchantIdentifier: merchant ?? '',
          supportedNetworks: [
            SupportedNetworkEnum.Visa,
            SupportedNetworkEnum.Mastercard,
            SupportedNetworkEnum.Amex,
            SupportedNetworkEnum.Maestro,
            SupportedNetworkEnum.Discover,
          ],
        },
      },
    ],
    { total: { label, amount: { currency: 'USD', value: amount.toFixed(2) } } },
  );
  return {
    canPay: await request.canMakePayment(),

    /** Resolves to nothing when the user closes the sheet. */
    async pay(): Promise<ApplePayToken | undefined> {
      try {
        const response = await request.show();
        const { paymentData } = response.details.applePayToken;
        // Closes the sheet, which would stay open. The app shows later how the deposit ended.
        await response.complete(PaymentComplete.SUCCESS);
        return paymentData;
      } catch (failure) {
        if ((failure as { code?: string } | null)?.code === CLOSED) return undefined;
        throw failure;
      }
    },
  };
}
