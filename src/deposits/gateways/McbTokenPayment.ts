import type {
  DepositOutcome,
  DepositRequest,
  PaymentCallbackStatus,
  SavedCard,
} from '@/core/records/billing';
import { AppConfig } from '@/core/settings/config';
import { sendPaymentGiven } from '../payment/depositTracking';
import { Payment, type PaymentOptions, type GatewayRules } from '../payment/Payment';
import { tokenCardPage, tokenCodePage } from './hostedPages';

const rules: GatewayRules = {
  gateway: 'mcb_token',
  countedAs: 'mcb_token',
  ends: [
    [['done.html'], 'done'],
    [['fail.html'], 'cancel'],
  ],
  noRetryWhen: ['late'],
  refused: 'error',
};

export class McbTokenPayment extends Payment {
  constructor(
    private readonly request: DepositRequest,
    options: PaymentOptions,
  ) {
    super(options, rules);
  }

  async payWithNewCard() {
    const result = await this.send(undefined);
    if (!result) return;
    if (result.success) this.showPage({ uri: tokenCardPage(this.options.dark, result) });
    else this.finish({ state: 'error' });
  }

  async pay({ billing_id }: SavedCard) {
    const result = await this.send(billing_id);
    if (!result) return;
    if (!result.success) this.finish({ state: 'error' });
    else if (result.session_id) this.showPage({ uri: tokenCodePage(this.options.dark, result) });
    else if (result.state === '3ds') this.askToSign(result.html_body);
    else if (result.state === 'success')
      this.outcomeInReply({ id: result.transaction_id, state: 'success' });
    else this.finish({ state: 'pending' });
  }

  protected override pageEnded(status: PaymentCallbackStatus) {
    if (status === 'done') {
      sendPaymentGiven();
      return void this.report(status);
    }
    this.finish({ state: 'error' });
  }

  protected override outcomeInReply(outcome: Partial<DepositOutcome>) {
    if (outcome.state === 'success') super.outcomeInReply(outcome);
    // Only "3ds" needs an action here. In any other state, the outcome comes on the stream.
    else if (outcome.state === '3ds' && !this.stage.isDisposed) this.askToSign(outcome.html_body);
  }

  protected override outcomeOnStream(outcome: Partial<DepositOutcome>) {
    const { gateway = rules.gateway } = outcome;
    if (gateway === rules.gateway) super.outcomeOnStream(outcome);
  }

  /** Shows the bank's 3-D Secure page. Its outcome comes on the stream only. */
  private askToSign(html = '') {
    this.showPage({ html });
  }

  private send(billing_id: SavedCard['billing_id'] | undefined) {
    const redirect_url = `${AppConfig.BILLING}/status.html`;
    const request = {
      ...this.request,
      redirect_url,
      ...(billing_id !== undefined && { billing_id }),
    };
    return this.post(request, billing_id !== undefined);
  }
}
