import { Billing } from '@/core/billing';
import { showFlash } from '@/core/failures/flash';
import type {
  DepositOutcome,
  DepositRequest,
  DepositResult,
  SavedCard,
  SolidDepositStatus,
} from '@/core/records/billing';
import { tryAgain } from '@/core/tryAgain';
import { hasEnded } from '../depositNews';
import { Payment, type PaymentOptions, type PaymentState } from '../payment/Payment';
import { solidCardPage, solidSignPage } from './hostedPages';
import { type SolidRules, verdictOf } from './solidRules';

const FIRST_CHECK_MS = 5000;

/** A deposit that the gateway "solid" settles: by a card, or by a wallet of the phone. */
export class SolidPayment extends Payment {
  constructor(
    private readonly solid: SolidRules,
    options: PaymentOptions,
    shows?: PaymentState['shows'],
  ) {
    super(options, solid, shows);
  }

  async payWithNewCard(request: DepositRequest) {
    const result = await this.post(request, false);
    if (!result) return;
    if (result.success) this.showPage({ uri: solidCardPage(this.options.dark, result) });
    else this.finish({ state: 'error' }, false);
  }

  async pay(request: DepositRequest, { billing_id }: SavedCard) {
    const result = await this.post({ ...request, billing_id }, true);
    if (!result) return;
    if (result.success) return this.goOn(result);
    showFlash('Transaction declined', 'danger');
    this.finish({ state: 'error' });
  }

  /** The card was accepted. The bank may ask for a signature, otherwise the status is checked. */
  protected goOn({ data }: DepositResult) {
    if (data?.resign_url) return this.askToSign(data);
    const stage = this.nextStage();
    stage.add(tryAgain(() => void this.check(), FIRST_CHECK_MS));
  }

  /** An outcome that is not final is ignored: the status checks go on. */
  protected override outcomeOnStream(outcome: Partial<DepositOutcome>) {
    if (hasEnded(outcome)) this.finish(outcome);
  }

  private askToSign(data: SolidDepositStatus['data']) {
    this.showPage({ uri: solidSignPage(this.options.dark, data) });
  }

  private async check() {
    const { first, polling, afterFailureMs } = this.solid;
    const { stage } = this;
    const status = await this.readStatus();
    if (stage.isDisposed) return;
    if (status) this.act(verdictOf(first, status), status, polling.everyMs);
    else this.poll(afterFailureMs);
  }

  /** Checks the status a fixed number of times; failed checks count as well. */
  private poll(everyMs: number) {
    const { polling } = this.solid;
    const stage = this.nextStage();
    let left = polling.checks;
    const tick = () => {
      if (left === 0) return this.finishUnknown('late');
      left -= 1;
      stage.add(tryAgain(tick, everyMs));
      void this.readStatus().then((status) => {
        const verdict = status && verdictOf(polling, status);
        if (!stage.isDisposed && verdict && verdict !== 'again') this.act(verdict, status, everyMs);
      });
    };
    if (polling.waits) stage.add(tryAgain(tick, everyMs));
    else tick();
  }

  private act(verdict: ReturnType<typeof verdictOf>, status: SolidDepositStatus, everyMs: number) {
    if (verdict === 'sign') this.askToSign(status.data);
    else if (verdict === 'again') this.poll(everyMs);
    else if (verdict === 'pending') this.finishUnknown('late');
    else void this.report(verdict);
  }

  /** Nothing when it could not be read. */
  private async readStatus() {
    const { transactionId } = this.state.value;
    if (transactionId === undefined) return undefined;
    return Billing.getSolidUrl(transactionId).catch(() => undefined);
  }
}
