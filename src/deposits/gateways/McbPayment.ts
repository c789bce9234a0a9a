import type { DepositOutcome, DepositResult, PaymentCallbackStatus } from '@/core/records/billing';
import { sendPaymentGiven } from '../payment/depositTracking';
import { Payment, type PaymentOptions, type GatewayRules } from '../payment/Payment';
import { mcbPage } from './hostedPages';

const rules: GatewayRules = {
  gateway: 'mcb',
  countedAs: 'mcb',
  ends: [
    [['done'], 'done'],
    [['cancel'], 'cancel'],
  ],
  noRetryWhen: ['late', 'lost'],
};

/** The deposit was posted already; its card is typed into the gateway's page. */
export class McbPayment extends Payment {
  constructor(
    private readonly result: DepositResult,
    options: PaymentOptions,
  ) {
    super(options, rules, 'work');
  }

  override start() {
    this.depositAnswered(this.result);
    this.showPage({ uri: mcbPage(this.result) }, { transactionId: this.result.transaction_id });
  }

  protected override get query() {
    return { ...this.result };
  }

  protected override afterReport(status: PaymentCallbackStatus) {
    if (status === 'done') sendPaymentGiven();
  }

  /** Ignores the reply to the report: the outcome of this gateway comes on the stream only. */
  protected override outcomeInReply(_outcome: DepositOutcome) {}
}
