import type { ApplePayToken } from '@/platform/payments/applePay';
import type { PaymentOptions } from '../payment/Payment';
import { WalletPayment } from './WalletPayment';

/** Gives the sheet time to close. */
const START_MS = 500;

export class ApplePayPayment extends WalletPayment {
  constructor(
    private readonly token: ApplePayToken,
    options: PaymentOptions,
  ) {
    super('a_pay', options);
  }

  override start() {
    const { signature, data, header } = this.token;
    this.stage.after(START_MS, () => void this.payWith({ signature, data, header }));
  }
}
