import { useState } from 'react';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import type {
  AllowedPaymentTypes,
  ApplePayDetails,
  GooglePayDetails,
  PaymentMethod,
} from '@/core/records/billing';
import { AppConfig } from '@/core/settings/config';
import { type PlatformName, platformName } from '@/platform/device/device';
import { hasApplePay } from '@/platform/payments/applePay';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { useRecord } from '@/ui/reading/useRecord';

interface MethodRules {
  title: string;
  /** The only platform that offers the method; when absent, every platform does. */
  platform?: PlatformName;
  isEnabled?: () => boolean;
}

/** The ways to pay that the app knows. */
export const paymentMethods: Record<PaymentMethod, MethodRules> = {
  bank_card: { title: 'Bank card' },
  apple_pay: {
    title: 'Apple Pay',
    platform: 'ios',
    isEnabled: () => remoteConfig.getBoolean('apple_pay_enabled') && hasApplePay,
  },
  google_pay: {
    title: 'Google Pay',
    platform: 'android',
    isEnabled: () => remoteConfig.getBoolean('google_pay_enabled') && AppConfig.payments !== '',
  },
};

/**
 * The methods that the server allows and this phone can offer, in the server's order. Methods that
 * the app does not know are left out.
 */
function offeredMethods({ payment_system_types_allowed_to_user: allowed }: AllowedPaymentTypes) {
  const switches = { ...allowed.virtual_payment_services_types, ...allowed.payment_system_types };
  return (Object.keys(switches) as PaymentMethod[]).filter((method) => {
    if (!switches[method] || !(method in paymentMethods)) return false;
    const { platform = platformName, isEnabled = () => true } = paymentMethods[method];
    return platform === platformName && isEnabled();
  });
}

export interface WalletDetails {
  apple_pay?: ApplePayDetails;
  google_pay?: GooglePayDetails;
}

const detailRequests = {
  apple_pay: Billing.getApplePayDetails,
  google_pay: Billing.getGooglePayDetails,
};
const isWallet = (method: PaymentMethod): method is keyof WalletDetails => method in detailRequests;

/** The payment methods that the user may choose from, and the details that wallets need. */
export function usePaymentMethods() {
  const [details, setDetails] = useState<WalletDetails>({});
  const [chosen, select] = useState<PaymentMethod>();

  const readDetails = (wallet: keyof WalletDetails) =>
    detailRequests[wallet]().then(
      (known) => setDetails((others) => ({ ...others, [wallet]: known })),
      handleError,
    );
  const { record, failure, load } = useRecord(async () => {
    const allowed = await Billing.getPaymentTypes();
    const methods = allowed ? offeredMethods(allowed) : [];
    methods.filter(isWallet).forEach((wallet) => void readDetails(wallet));
    return { methods };
  });

  const methods = record?.methods;
  const isOffered = chosen !== undefined && methods?.includes(chosen);
  return {
    methods,
    details,
    selected: isOffered ? chosen : methods?.[0],
    select,
    isFailed: !record && failure !== undefined,
    load,
  };
}
