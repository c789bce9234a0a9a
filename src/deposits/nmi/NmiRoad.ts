import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { isProgramError, isRefusal } from '@/core/http/apiError';
import { isIOS } from '@/core/isIOS';
import { onStream } from '@/core/live/onStream';
import { Ws } from '@/core/live/socket';
import { ValueSubject } from '@/core/live/stream';
import type { DepositResult, SavedCard } from '@/core/records/billing';
import type { StreamPayloads } from '@/core/records/frames';
import { shortNumber } from '../cards/cardName';
import type { SecondStep } from '../params';
import { COUNTDOWN_MS, DepositRoad, type RoadOptions } from '../road/DepositRoad';
import { ANSWER_WAIT_MS } from './NewCardRoad';
import { codePage, isSafeForm, queryIn, STATUS_PAGE, type TypedProof } from './nmiPages';

/** The gateway needs a while after its page, and after each card. */
const REGISTERED_AFTER_MS = 3000;
const PAY_AFTER_MS = 1500;

/** Pays with a card that an NMI gateway knows, or is just getting to know. */
export class NmiRoad extends DepositRoad {
  readonly card: ValueSubject<SavedCard | undefined>;

  constructor(
    private readonly second: SecondStep,
    options: RoadOptions,
  ) {
    const { gateway, selectedCard } = second;
    const ends = [[[STATUS_PAGE], 'done']] as const;
    super(options, { gateway, ends }, selectedCard ? 'form' : 'work');
    this.card = new ValueSubject(selectedCard);
  }

  override start() {
    const step = this.next({ isCancelable: true });
    const { selectedCard, url = '', gateway, data } = this.second;
    if (selectedCard) return;
    step.after(ANSWER_WAIT_MS, () => this.finishUnknown('late'));
    step.keep(
      onStream('add_payment_account_callback', (answer) => {
        if (!answer.request_id || answer.request_id === data.request_id) this.registered(answer);
      }),
    );
    step.keep(
      Ws.opened.subscribe((isOpen) => {
        if (!isOpen) return;
        step.after(REGISTERED_AFTER_MS, () => {
          // The next connection tries again.
          Billing.billingNmiCallback(url, gateway).catch(() => undefined);
        });
      }),
    );
  }

  /** A card that is only registered costs nothing, and a paid one is not taken back. */
  override cancel() {
    this.step.end();
    this.leave();
  }

  pay(proof: TypedProof) {
    const step = this.next({ isBusy: true });
    step.after(PAY_AFTER_MS, () => void this.requestDeposit(proof));
  }

  private registered({ success, data }: StreamPayloads['add_payment_account_callback']) {
    if (!success || !data) return this.fail();
    this.card.next({
      ...data,
      card: shortNumber(data.card),
      need_add_phone: true,
      need_avs_check: true,
    });
    this.next({ shows: 'form' });
  }

  private async requestDeposit(proof: TypedProof) {
    const { data } = this.second;
    const { step } = this;
    step.keep(
      onStream('deposit_request', (result) => {
        const isNmi = result.gateway === 'nmi' || result.gateway === 'embgateway';
        if (isNmi && result.request_id === data.request_id) this.requested(result, proof);
      }),
    );
    step.after(ANSWER_WAIT_MS, () => this.finishUnknown('late'));
    try {
      await Billing.nmiDepositProcess({
        billing_id: this.card.value?.billing_id ?? '',
        request_id: data.request_id,
        amount: Billing.toAmount(data.amount),
        device: isIOS ? 'app_ios' : 'app_android',
        gateway: this.second.gateway,
        ...(proof.phone && { phone: proof.phone }),
      });
    } catch (failure) {
      if (step.isOver) return;
      this.next({ isBusy: false });
      handleError(failure);
    }
  }

  private requested({ success, transaction_id, data }: DepositResult, proof: TypedProof) {
    const { gateway } = this.second;
    const step = this.next({ shows: 'work', isBusy: false, transactionId: transaction_id });
    this.follow();
    const form = data?.form_url;
    if (success && isSafeForm(form)) {
      const isPostalChecked = Boolean(this.card.value?.need_avs_check);
      return this.showPage({ uri: codePage(form, gateway, proof, isPostalChecked) });
    }
    showFlash('Deposit error', 'danger');
    step.after(COUNTDOWN_MS, () => this.fail());
  }

  protected override pageEnded(_status: string, address: string) {
    const step = this.next({ shows: 'work', page: undefined });
    step.after(COUNTDOWN_MS, () => this.finishUnknown('late'));
    const [system, status, id] = ['system', 'status', 'id'].map((name) =>
      Constants.getUrlParameter(address, name),
    );
    Billing.billingExecute(system ?? '', status ?? '', id ?? '', queryIn(address)).catch(
      (failure: unknown) => {
        if (step.isOver) return;
        // An address that says nothing of use is as good as a refusal.
        if (isRefusal(failure) || isProgramError(failure)) this.fail();
        else this.finishUnknown('lost');
      },
    );
  }

  private fail() {
    this.finish({ state: 'error', reason: 'Error' }, false);
  }
}
