import { Orders } from '..';
import { isRefusal, isUnanswered } from '../../http/apiError';
import { ValueSubject } from '../../live/subject';
import type { DraftFields, DraftOrder, DraftPrice, OrderDraft } from '../../records/orderDraft';
import { deleteRecord } from '../../saving/deleteRecord';
import { createDraft } from './createDraft';
import { chosenFields } from './draftFields';
import { guestDraft } from './guestDraft';

/** The draft of an order: the server's latest copy, and all that is asked of the server for it. */
export class Draft {
  readonly order: ValueSubject<DraftOrder | undefined>;
  private creating?: Promise<void>;
  /** What a draft was to be made with when the answer was lost: it is found by these values. */
  private unanswered?: OrderDraft;
  private updating?: Promise<unknown>;
  private reading?: Promise<void>;
  /** Requests are counted, so that replies that overtake each other are told apart. */
  private asked = 0;
  private answered = 0;
  /** The order was placed or discarded. */
  isOver = false;

  constructor(
    order?: DraftOrder,
    /** A visitor has no draft on the server: the values are only priced. */
    readonly isGuest = false,
  ) {
    this.order = new ValueSubject<DraftOrder | undefined>(order);
  }

  get id() {
    return this.order.value?.id;
  }

  /**
   * Makes the draft, once: a second call joins the first, or goes on where it has failed.
   * `front_order_id` names an order that was filled in before there was an account.
   */
  create(fields: OrderDraft & { front_order_id?: string }) {
    this.creating ??= this.make(fields).finally(() => {
      this.creating = undefined;
    });
    return this.creating;
  }

  /** Reads what has become of the draft; two readings at once are one. */
  read() {
    this.reading ??= this.readOnce().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  /** Reads it, and tells whether the server still has it; if not, it can be made again. */
  async isThere() {
    try {
      await this.read();
      return true;
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      this.order.next({ ...this.order.value, id: undefined, status: undefined });
      return false;
    }
  }

  /** Changes these values and leaves the others as they are. */
  async update(fields: DraftFields) {
    this.updating = this.put(fields);
    await this.updating;
  }

  /** What the order would cost with these values; the draft stays as it is. */
  price(fields: DraftFields): Promise<DraftPrice> {
    // The texts cost nothing and may be long.
    const { topic, description, ...values } = chosenFields(fields);
    return Orders.getDraftPrice(values);
  }

  /** Nothing more is done with the draft here. */
  end() {
    this.isOver = true;
  }

  /** Deletes the draft; one that is gone already counts as deleted. */
  async discard() {
    await this.creating?.catch(() => undefined);
    const { id } = this;
    if (!id) return;
    await deleteRecord(
      () => Orders.discardDraft(id),
      () => Orders.getOrder(id),
    );
    this.end();
  }

  private async readOnce() {
    await this.updating?.catch(() => undefined);
    const { id } = this;
    if (id && !this.isOver) await this.hear(Orders.getOrder(id));
  }

  private async make(fields: OrderDraft & { front_order_id?: string }) {
    if (this.isGuest || this.order.value?.status) return;
    if (!this.id) {
      this.unanswered ??= fields;
      const { id } = await createDraft(this.unanswered).catch((failure: unknown) => {
        if (!isUnanswered(failure)) this.unanswered = undefined;
        throw failure;
      });
      this.unanswered = undefined;
      this.order.next({ id });
    }
    await this.read();
  }

  private async put(fields: DraftFields) {
    if (this.isGuest) {
      const values = chosenFields(fields);
      const price = await Orders.getPricingCalculate(values);
      this.order.next(guestDraft(values, price));
      return;
    }
    if (!this.id) throw new Error('There is no draft to update');
    await this.hear(Orders.updateDraft(fields, this.id));
  }

  private async hear(request: Promise<DraftOrder>) {
    const turn = (this.asked += 1);
    const order = await request;
    if (turn < this.answered) return;
    this.answered = turn;
    this.order.next(order);
  }
}
