import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import { showProblem } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { isRefusal } from '@/core/http/apiError';
import { isIOS } from '@/core/isIOS';
import { later } from '@/core/later';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import { ValueSubject } from '@/core/live/subject';
import { logged } from '@/core/log';
import { returnTo } from '@/core/navigation';
import type { DepositResult, SavedCard } from '@/core/records/billing';
import type { StreamPayloads } from '@/core/records/frames';
import { maskStart } from '../cards/cardName';
import type { SecondStep } from '../params';
import { ANSWER_WAIT_MS, answerOnStream } from '../payment/answerOnStream';
import { COUNTDOWN_MS, Payment, type PaymentOptions } from '../payment/Payment';
import { spendIfCovered } from '../spendDeposit';
import { codePage, isSafeForm, queryIn, STATUS_PAGE, type TypedProof } from './nmiPages';

/** The gateway needs these pauses: before a new card is registered, and before each payment. */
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
    super(options, { gateway, countedAs: gateway, ends }, selectedCard ? 'form' : 'work');
    this.card = new ValueSubject(selectedCard);
  }

  override start() {
    const stage = this.nextStage({ isCancelable: true });
    const { selectedCard, url = '', gateway, data } = this.second;
    if (selectedCard) return;
    stage.after(ANSWER_WAIT_MS, () => {
      showProblem('The card could not be added. Please try again');
      this.stage.dispose();
      returnTo('AmountScreen');
    });
    stage.add(
      onFrames('add_payment_account_callback', (answer) => {
        if (!answer.request_id || answer.request_id === data.request_id) this.registered(answer);
      }),
    );
    const register = () => {
      Billing.billingNmiCallback(url, gateway).catch(logged('Register a card'));
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    stage.add(() => clearTimeout(timer));
    stage.add(
      Ws.opened.subscribe((isOpen) => {
        // The card is registered again after each reconnect. `Ws.opened` may emit twice for one
        // connection, so each value restarts the timer.
        clearTimeout(timer);
        if (isOpen) timer = setTimeout(register, REGISTERED_AFTER_MS);
      }),
    );
  }

  /** Leaving is not reported: registering a card costs nothing, and a paid deposit stays valid. */
  protected override tellCanceled() {}

  async pay(proof: TypedProof) {
    const { data, gateway } = this.second;
    const stage = this.nextStage();
    const isHere = () => !stage.isDisposed;
    await later(PAY_AFTER_MS);
    if (!isHere() || (await spendIfCovered(this.options.aim, isHere))) return;
    const body = {
      billing_id: this.card.value?.billing_id ?? '',
      request_id: data.request_id,
      amount: Billing.toAmount(data.amount),
      device: isIOS ? 'app_ios' : 'app_android',
      gateway,
      ...(proof.phone && { phone: proof.phone }),
    } as const;
    const result = await answerOnStream(stage, 'deposit_request', data.request_id, async () => {
      await Billing.nmiDepositProcess(body);
    });
    this.requested(result, proof);
  }

  private registered({ success, data }: StreamPayloads['add_payment_account_callback']) {
    if (!success || !data) return this.fail();
    this.card.next({
      ...data,
      card: maskStart(data.card),
      need_add_phone: true,
      need_avs_check: true,
    });
    this.nextStage({ shows: 'form' });
  }

  private requested(result: DepositResult, proof: TypedProof) {
    const { success, transaction_id, data } = result;
    const { gateway } = this.second;
    this.depositAnswered(result);
    const stage = this.nextStage({ shows: 'work', transactionId: transaction_id });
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
