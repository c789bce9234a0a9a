import { Orders } from '..';
import { ApiError, isRefusal } from '../../http/apiError';
import { ValueSubject } from '../../live/subject';
import type { DraftFields, DraftOrder, DraftPrice, OrderDraft } from '../../records/orderDraft';
import { deleteRecord } from '../../saving/deleteRecord';
import { chosenFields } from './draftFields';
import { findDraft, readNewDraft } from './findDraft';
import { guestDraft } from './guestDraft';

export const placedAlready = new ApiError('refused', {
  message:
    'This order has been placed already. Your last change came too late, but you can still cancel it',
});

/** The draft of an order: the server's latest copy, and all that is asked of the server for it. */
export class Draft {
  readonly order: ValueSubject<DraftOrder | undefined>;
  /** The values of a draft whose creation was unanswered. If it exists, it is found by them. */
  private unanswered?: OrderDraft;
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

  /** The draft has become an order, on this phone or on another one. */
  get isPlaced() {
    return (this.order.value?.status ?? 'DRAFT') !== 'DRAFT';
  }

  /** Looks for a draft that was created although the request was unanswered. */
  async find(values = this.unanswered) {
    if (this.id || !values) return;
    const draft = await findDraft(values);
    this.unanswered = undefined;
    if (draft) this.made(draft);
  }

  /** `front_order_id` names an order that was filled in before there was an account. */
  async create({ front_order_id, ...values }: OrderDraft & { front_order_id?: string }) {
    try {
      const { id } = await Orders.createOrder({ ...values, front_order_id });
      this.made(await readNewDraft(id));
    } catch (failure) {
      if (!isRefusal(failure)) this.unanswered = values;
      throw failure;
    }
  }

  /** Reads the draft again. A newer copy that has come from the server meanwhile stays. */
  async read() {
    const { id } = this;
    if (!id || this.isOver) return;
    const known = this.order.value;
    const order = await Orders.getOrder(id);
    if (this.order.value === known) this.order.next(order);
  }

  /** Reads the draft. False if the server no longer has it; it can then be created again. */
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
    if (!this.id) throw new Error('There is no draft to update');
    this.order.next(await Orders.updateDraft(fields, this.id));
  }

  /** What the order would cost with these values; the draft stays as it is. */
  price(fields: DraftFields): Promise<DraftPrice> {
    // The texts do not change the price and may be long.
    const { topic, description, ...values } = chosenFields(fields);
    return Orders.getDraftPrice(values);
  }

  /** Nothing more is done with the draft here. */
  end() {
    this.isOver = true;
  }

  /** Shows a visitor what the order costs with these values. */
  protected async priceAll(fields: DraftFields) {
    const values = chosenFields(fields);
    this.order.next(guestDraft(values, await Orders.getPricingCalculate(values)));
  }

  /** Deletes the draft; one that is gone already counts as deleted. */
  protected async delete() {
    const { id } = this;
    if (!id) return;
    const answer = deleteRecord(
      () => Orders.discardDraft(id),
      () => this.read(),
    );
    await answer.catch((failure: unknown) => {
      // An earlier try to place the order may have worked although its reply was lost.
      throw this.isPlaced ? placedAlready : failure;
    });
  }

  /** Called when the server has the draft. */
  protected made(order: DraftOrder) {
    this.order.next(order);
  }
}
