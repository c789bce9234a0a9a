import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { later } from '@/core/later';
import { ValueSubject } from '@/core/live/subject';
import { navigate, returnTo } from '@/core/navigation';
import type {
  DepositGateway,
  DepositOutcome,
  DepositRequest,
  DepositResult,
  PaymentCallbackStatus,
} from '@/core/records/billing';
import { notConfirmed } from '@/core/saving/sendOnce';
import { AppConfig } from '@/core/settings/config';
import { showAlert } from '@/platform/screen/alert';
import type { WebPageProps } from '@/platform/web/webPage';
import { type DepositAim, aimOf } from '../depositAim';
import { depositNews, followDeposit, giveUpDeposit, handleOutcome, hasEnded } from '../depositNews';
import type { DepositEnd } from '../params';
import { spendIfCovered } from '../spendDeposit';
import { answerOnStream } from './answerOnStream';
import { cancelDeposit } from './cancelDeposit';
import { charge } from './charge';
import { sendDepositEnded } from './depositTracking';
import { Disposables } from './Disposables';
import { isSamePage, type PageEnds, statusOf } from './pageEnds';

/** How long an outcome is waited for: the countdown from `depositTimer` ends at 1, not at 0. */
export const COUNTDOWN_MS = (AppConfig.depositTimer - 1) * 1000;

export interface PaymentState {
  /** "form": a card is chosen or filled in; "work": a spinner; "page": the gateway's page. */
  shows: 'form' | 'work' | 'page';
  page?: WebPageProps['source'];
  /** Counts the pages, so that each one gets a web view of its own. */
  pages?: number;
  transactionId?: number;
  /** The money may be taken already, so nobody can go back and pay again. */
  isCharging?: boolean;
  /** The header shows the number of the deposit, and "Cancel" in place of "Back". */
  isCancelable: boolean;
}

export interface GatewayRules {
  /** The server's name of the gateway. */
  gateway: DepositGateway;
  /** The name under which analytics count the deposit; without one they don't. */
  countedAs?: DepositGateway | 'apple_pay' | 'google_pay';
  ends: PageEnds;
  /** The pause before the end is reported, so that the server can ask the gateway for the outcome. */
  restMs?: number;
  /**
   * The payment cannot be tried again when its outcome is unknown for one of these reasons: none
   * came in time ("late"), or a request or the page failed ("lost").
   */
  noRetryWhen?: readonly ('late' | 'lost')[];
  /** The outcome that is shown when the server refuses the report of how the page ended. */
  refused?: 'error' | 'pending';
}

export interface PaymentOptions {
  aim: DepositAim;
  /** Dollars. */
  amount: number | string;
  /** The user has agreed to pay although another deposit is pending. */
  force?: boolean;
  /** The theme, which the gateway's pages follow. */
  dark: boolean;
  /** Shows how the deposit ended, in place of the screen. */
  showEnd: (end: DepositEnd) => void;
}

/**
 * One deposit through a gateway, from its request until its outcome is shown. A new stage ends the
 * one before: its timers stop, and a reply that arrives later does not change the screen any more.
 */
export abstract class Payment {
  readonly state: ValueSubject<PaymentState>;
  protected stage = new Disposables();

  constructor(
    protected readonly options: PaymentOptions,
    protected readonly rules: GatewayRules,
    shows: PaymentState['shows'] = 'form',
  ) {
    this.state = new ValueSubject<PaymentState>({ shows, isCancelable: false });
  }

  /** Runs when the screen has opened. */
  start() {}

  /** Runs when the user presses "Cancel". */
  leave() {
    navigate('BalanceScreen');
  }

  /** Runs when the screen has closed. If the gateway's page was open, the deposit is canceled. */
  end() {
    const { shows, transactionId } = this.state.value;
    this.stage.dispose();
    // The address of the page may contain a typed card, so it is not kept.
    this.state.next({ shows: 'work', isCancelable: false });
    if (shows !== 'page') return;
    giveUpDeposit(transactionId);
    this.tellCanceled(transactionId);
  }

  /** Runs when the gateway's page begins to load an address, which may show that it has ended. */
  pageStarts(address: string) {
    const { shows, page } = this.state.value;
    if (shows !== 'page' || !page || ('uri' in page && isSamePage(page.uri, address))) return;
    const status = statusOf(this.rules.ends, address);
    if (status) this.pageEnded(status, address);
  }

  /** The page broke down: it is not known whether the user has paid. */
  pageLost() {
    this.finishUnknown('lost');
  }

  protected tellCanceled(transactionId?: number) {
    cancelDeposit(this.rules.gateway, transactionId, this.query);
  }

  /** Fields that reports to the server carry as a query. */
  protected get query(): Record<string, unknown> | undefined {
    return undefined;
  }

  protected pageEnded(status: PaymentCallbackStatus, _address: string) {
    void this.report(status);
  }

  /** Runs when the server has taken the report. */
  protected afterReport(_status: PaymentCallbackStatus) {}

  /** Handles an outcome from a reply, which may come after the screen has closed. */
  protected outcomeInReply(outcome: Partial<DepositOutcome>) {
    handleOutcome({ amount: this.cents, ...outcome });
    if (!this.stage.isDisposed) this.finish(outcome);
  }

  protected nextStage(change: Partial<PaymentState> = {}) {
    this.stage.dispose();
    this.stage = new Disposables();
    this.state.next({ ...this.state.value, ...change });
    const { transactionId } = this.state.value;
    this.stage.add(
      depositNews.subscribe((outcome) => {
        if (outcome.id === transactionId) this.outcomeOnStream(outcome);
      }),
    );
    return this.stage;
  }

  /** Runs when the server has answered the deposit. Only an accepted one is followed to its end. */
  protected depositAnswered({ success, transaction_id: id }: DepositResult) {
    const { countedAs: gateway } = this.rules;
    if (success && id !== undefined) followDeposit({ id, gateway });
    else sendDepositEnded({ state: 'error', amount: this.cents, gateway });
  }

  private get cents() {
    return Billing.toAmount(this.options.amount);
  }

  /** Posts the deposit; with `isCharging` its money may be taken at once. */
  protected async post(request: DepositRequest, isCharging: boolean) {
    const { aim, force = false } = this.options;
    const stage = this.nextStage({ shows: 'work', isCharging });
    const send = () => Billing.postDepositPayment(request, force);
    try {
      if (await spendIfCovered(aim, () => !stage.isDisposed)) return undefined;
      const result = await (isCharging
        ? charge(stage, request, send)
        : answerOnStream(stage, 'deposit_request', request.request_id, send));
      const { transaction_id: transactionId } = result;
      // The user left before the gateway's page opened, so the deposit is canceled.
      if (stage.isDisposed && !isCharging) return void this.tellCanceled(transactionId);
      this.depositAnswered(result);
      if (stage.isDisposed) return undefined;
      this.nextStage({ transactionId });
      return result;
    } catch (failure) {
      if (stage.isDisposed) return undefined;
      if (failure === notConfirmed) {
        showAlert('Your payment is not confirmed', notConfirmed.message, [{ text: 'Got It' }]);
        return void navigate('BalanceScreen');
      }
      handleError(failure);
      // An unanswered deposit was not charged, so the user can try again at once.
      return void (isRefusal(failure) ? navigate('BalanceScreen') : returnTo('AmountScreen'));
    }
  }

  protected showPage(page: WebPageProps['source'], change?: Partial<PaymentState>) {
    const { pages = 0 } = this.state.value;
    this.nextStage({
      shows: 'page',
      page,
      pages: pages + 1,
      isCharging: false,
      isCancelable: true,
      ...change,
    });
  }

  /**
   * Tells the server how the payment ended, as the gateway's page or a status check has shown. The
   * outcome is in the reply, or comes on the stream.
   */
  protected async report(status: PaymentCallbackStatus) {
    const { transactionId } = this.state.value;
    const stage = this.nextStage({ shows: 'work', page: undefined });
    if (transactionId === undefined) return this.finishUnknown('lost');
    // The report is sent even if the user leaves during this pause.
    await later(this.rules.restMs ?? 0);
    stage.after(COUNTDOWN_MS, () => this.finishUnknown('late'));
    try {
      const { gateway } = this.rules;
      const outcome = await Billing.postBillingPaymentCallback(
        this.query,
        gateway,
        transactionId,
        status,
      );
      this.afterReport(status);
      if (outcome) this.outcomeInReply(outcome);
    } catch (failure) {
      if (stage.isDisposed) return;
      if (this.rules.refused === 'error' && isRefusal(failure)) {
        this.finish({ state: 'error', reason: failure.message });
      } else this.finishUnknown('lost');
    }
  }

  /**
   * Handles an outcome from the stream. While the gateway's page is open, only a final one counts.
   * The bank's page, which is given as HTML, is closed by any outcome.
   */
  protected outcomeOnStream(outcome: Partial<DepositOutcome>) {
    const { page } = this.state.value;
    if (hasEnded(outcome) || !page || 'html' in page) this.finish(outcome);
  }

  /** Shows how the deposit ended. An outcome may come without its amount, which is known here. */
  protected finish(outcome: Partial<DepositOutcome>, canRetry = true) {
    const { transactionId } = this.state.value;
    this.stage.dispose();
    this.state.next({ ...this.state.value, shows: 'work' });
    if (outcome.state === 'error') giveUpDeposit(transactionId);
    const { order_type: type, ...rest } = aimOf(this.options.aim);
    const data = { amount: this.cents, ...outcome };
    this.options.showEnd({ data, type, ...rest, canRetry, transactionId });
  }

  /** Shows the deposit as pending, since the money may have been taken. */
  protected finishUnknown(why: 'late' | 'lost') {
    this.finish({ state: 'pending' }, !this.rules.noRetryWhen?.includes(why));
  }
}
