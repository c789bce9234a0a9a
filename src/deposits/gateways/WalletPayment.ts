import { randomUUID } from 'expo-crypto';
import { returnTo } from '@/core/navigation';
import type { DepositRequest, PaymentCallbackStatus } from '@/core/records/billing';
import { sendPaymentGiven } from '../payment/depositTracking';
import type { PaymentOptions } from '../payment/Payment';
import { SolidPayment } from './SolidPayment';
import { solidRules } from './solidRules';

const wallets = {
  a_pay: solidRules.applePay,
  google_pay: solidRules.googlePay,
};

/** A deposit with the token that a wallet of the phone has given. */
export abstract class WalletPayment extends SolidPayment {
  constructor(
    private readonly method: keyof typeof wallets,
    options: PaymentOptions,
  ) {
    super(wallets[method], options, 'work');
  }

  protected async payWith(token: Partial<DepositRequest>) {
    const { amount } = this.options;
    const request = { ...token, amount, deposit_method: this.method, request_id: randomUUID() };
    sendPaymentGiven();
    const result = await this.post(request, true);
    if (!result) return;
    const { success, state, transaction_id: id } = result;
    if (!success) this.finish({ state: 'error' });
    // Google's deposits are final only after a check.
    else if (this.method === 'a_pay' && state === 'success') this.outcomeInReply({ id, state });
    else this.goOn(result);
  }

  /** A declined payment is shown at once, without waiting for the server's answer. */
  protected override pageEnded(status: PaymentCallbackStatus) {
    void this.report(status);
    if (status === 'cancel') this.finish({ state: 'error' });
  }

  override leave() {
    returnTo('AmountScreen');
  }
}
