import type { DepositOutcome, DepositResult, PaymentCallbackStatus } from '@/core/records/billing';
import { sendPaymentGiven } from '../road/depositEvents';
import { DepositRoad, type RoadOptions, type RoadRules } from '../road/DepositRoad';
import { mcbPage } from './hostedPages';

const rules: RoadRules = {
  gateway: 'mcb',
  ends: [
    [['done'], 'done'],
    [['cancel'], 'cancel'],
  ],
  forgetsAim: ['late', 'lost'],
};

/** The deposit was posted already; its card is typed into the gateway's page. */
export class McbRoad extends DepositRoad {
  constructor(
    private readonly result: DepositResult,
    options: RoadOptions,
  ) {
    super(options, rules, 'work');
  }

  override start() {
    this.showPage({ uri: mcbPage(this.result) }, this.result);
  }

  protected override pageEnded(status: PaymentCallbackStatus) {
    if (status === 'done') sendPaymentGiven();
    void this.report(status, { ...this.result });
  }

  /** Only the stream tells the outcome. */
  protected override reported(_outcome: DepositOutcome) {}
}
