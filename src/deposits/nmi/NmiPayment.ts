import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { isRefusal } from '@/core/http/apiError';
import { isIOS } from '@/core/isIOS';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import { ValueSubject } from '@/core/live/subject';
import { logged } from '@/core/log';
import type { DepositResult, SavedCard } from '@/core/records/billing';
import type { StreamPayloads } from '@/core/records/frames';
import { shortNumber } from '../cards/cardName';
import type { SecondStep } from '../params';
import { COUNTDOWN_MS, Payment, type PaymentOptions } from '../payment/Payment';
import { isStillNeeded } from '../spendDeposit';
import { ANSWER_WAIT_MS } from './CardRegistration';
import { codePage, isSafeForm, queryIn, STATUS_PAGE, type TypedProof } from './nmiPages';

/** The gateway needs a while after its page, and after each card. */
const REGISTERED_AFTER_MS = 3000;
const PAY_AFTER_MS = 1500;

/** Pays with a card that is saved at an NMI gateway, or that is being registered there. */
export class NmiPayment extends Payment {
  readonly card: ValueSubject<SavedCard | undefined>;

  constructor(
    private readonly second: SecondStep,
    options: PaymentOptions,
  ) {
    const { gateway, selectedCard } = second;
    const ends = [[[STATUS_PAGE], 'done']] as const;
    super(options, { gateway, ends }, selectedCard ? 'form' : 'work');
    this.card = new ValueSubject(selectedCard);
  }

  override start() {
    const stage = this.nextStage({ isCancelable: true });
    const { selectedCard, url = '', gateway, data } = this.second;
    if (selectedCard) return;
    stage.after(ANSWER_WAIT_MS, () => this.finishUnknown('late'));
    stage.add(
      onFrames('add_payment_account_callback', (answer) => {
        if (!answer.request_id || answer.request_id === data.request_id) this.registered(answer);
      }),
    );
    stage.add(
      Ws.opened.subscribe((isOpen) => {
        if (!isOpen) return;
        stage.after(REGISTERED_AFTER_MS, () => {
          // It is sent again when the connection is back.
          Billing.billingNmiCallback(url, gateway).catch(logged('Register a card'));
        });
      }),
    );
  }

  /** The server is not told: registering a card costs nothing, and a paid deposit stands. */
  override cancel() {
    this.stage.dispose();
    this.leave();
  }

  pay(proof: TypedProof) {
    const stage = this.nextStage({ isBusy: true });
    stage.after(PAY_AFTER_MS, () => void this.requestDeposit(proof));
  }

  private registered({ success, data }: StreamPayloads['add_payment_account_callback']) {
    if (!success || !data) return this.fail();
    this.card.next({
      ...data,
      card: shortNumber(data.card),
      need_add_phone: true,
      need_avs_check: true,
    });
    this.nextStage({ shows: 'form' });
  }

  private async requestDeposit(proof: TypedProof) {
    const { data } = this.second;
    const { stage } = this;
    stage.add(
      onFrames('deposit_request', (result) => {
        const isNmi = result.gateway === 'nmi' || result.gateway === 'embgateway';
        if (isNmi && result.request_id === data.request_id) this.requested(result, proof);
      }),
    );
    stage.after(ANSWER_WAIT_MS, () => this.finishUnknown('late'));
    try {
      if (!(await isStillNeeded(this.options.aim, () => !stage.isDisposed))) return;
      await Billing.nmiDepositProcess({
        billing_id: this.card.value?.billing_id ?? '',
        request_id: data.request_id,
        amount: Billing.toAmount(data.amount),
        device: isIOS ? 'app_ios' : 'app_android',
        gateway: this.second.gateway,
        ...(proof.phone && { phone: proof.phone }),
      });
    } catch (failure) {
      if (stage.isDisposed) return;
      this.nextStage({ isBusy: false });
      handleError(failure);
    }
  }

  private requested({ success, transaction_id, data }: DepositResult, proof: TypedProof) {
    const { gateway } = this.second;
    const stage = this.nextStage({ shows: 'work', isBusy: false, transactionId: transaction_id });
    this.follow();
    const form = data?.form_url;
    if (success && isSafeForm(form)) {
      const isPostalChecked = Boolean(this.card.value?.need_avs_check);
      return this.showPage({ uri: codePage(form, gateway, proof, isPostalChecked) });
    }
    showFlash('Deposit error', 'danger');
    stage.after(COUNTDOWN_MS, () => this.fail());
  }

  protected override pageEnded(_status: string, address: string) {
    const stage = this.nextStage({ shows: 'work', page: undefined });
    stage.after(COUNTDOWN_MS, () => this.finishUnknown('late'));
    const [system, status, id] = ['system', 'status', 'id'].map((name) =>
      Constants.getUrlParameter(address, name),
    );
    Billing.billingExecute(system ?? '', status ?? '', id ?? '', queryIn(address)).catch(
      (failure: unknown) => {
        if (stage.isDisposed) return;
        if (isRefusal(failure)) this.fail();
        else this.finishUnknown('lost');
      },
    );
  }

  private fail() {
    this.finish({ state: 'error', reason: 'Error' }, false);
  }
}
