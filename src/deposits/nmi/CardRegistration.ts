import creditCardType from 'credit-card-type';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Billing } from '@/core/billing';
import { showProblem } from '@/core/failures/errorHandler';
import type { StreamPayloads } from '@/core/records/frames';
import type { CardDeposit } from '../params';
import { answerOnStream } from '../payment/answerOnStream';
import { Payment, type PaymentOptions } from '../payment/Payment';
import { callbackPage, isSafeForm, newCardPage, queryIn, type TypedCard } from './nmiPages';

/** Registers a new card at an NMI gateway. The payment follows in a second step, `NmiPayment`. */
export class CardRegistration extends Payment {
  constructor(
    private readonly deposit: CardDeposit,
    /** Opens the second step with the query of the gateway's page. */
    private readonly payNext: (registration: string) => void,
    options: PaymentOptions,
  ) {
    const { type: gateway } = deposit;
    super(options, { gateway, ends: [[[callbackPage(gateway)], 'done']] });
  }

  async register(card: TypedCard) {
    const { data, type } = this.deposit;
    const { request_id } = data;
    const stage = this.nextStage();
    const digits = card.cardnumber.replace(/\D/g, '');
    const card_hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, digits);
    const body = {
      request_id,
      card_type: creditCardType(digits)[0]?.type,
      card_hash,
      card: `${digits.slice(0, 6)}******${digits.slice(12, 16)}`,
    };
    const answer = await answerOnStream(
      stage,
      'add_payment_account_request',
      request_id,
      async () => {
        await Billing.addNmiAccount(body, type);
      },
    );
    this.registered(answer, card);
  }

  /** The user can simply try again, because nothing has been paid yet. */
  override pageLost() {
    this.nextStage({ shows: 'form', page: undefined });
    showProblem('The card could not be added. Please try again');
  }

  protected override pageEnded(_status: string, address: string) {
    this.nextStage({ shows: 'work', page: undefined });
    this.payNext(queryIn(address));
  }

  private registered(
    { success, data, detail }: StreamPayloads['add_payment_account_request'],
    card: TypedCard,
  ) {
    const form = data?.form_url;
    if (success && isSafeForm(form)) {
      this.showPage({ uri: newCardPage(form, this.deposit.data, card) });
    } else {
      this.finish({ state: 'error', reason: detail, amount: undefined }, false);
    }
  }
}
