import { suspendedAccount } from '@/core/http/apiError';
import { ValueSubject } from '@/core/live/stream';
import type { Order } from '@/core/records/order';
import { SaveQueue } from '@/core/saving/saveQueue';
import { Orders } from '@/core/orders';
import { clearedValues } from './clearedValues';
import { draftValues, isReadyForDraft } from './draftValues';
import { guestOrder } from './guestOrder';
import type { OrderFormStep } from './orderFormStep';
import type { FormOrder } from './stepInputs';

/** The reply of a call that a suspended account is not answered. */
function answered<Reply>(reply: Reply | undefined): Reply {
  if (!reply) throw suspendedAccount;
  return reply;
}

/**
 * Keeps the draft on the server as the form shows it. A visitor has no draft there: the values are
 * only priced.
 */
export class DraftSync {
  readonly order: ValueSubject<FormOrder | undefined>;
  private readonly queue: SaveQueue<'draft', OrderFormStep[], FormOrder>;
  private steps: OrderFormStep[] = [];
  /** The values that the queue was given last. */
  private told?: string;
  private creating?: Promise<unknown>;
  /** The order was placed or discarded. */
  isOver = false;

  constructor(
    draft: Order | undefined,
    readonly isGuest: boolean,
  ) {
    this.order = new ValueSubject<FormOrder | undefined>(draft);
    this.queue = new SaveQueue({
      prepare: (steps) => (this.creating = this.create(steps)),
      send: (steps) => this.send(steps),
      saved: (reply) => this.order.next(reply),
    });
  }

  /** What of the values is on its way. */
  get state() {
    return this.queue.state;
  }

  get id() {
    return this.order.value?.id;
  }

  /** Takes the steps as they are now; values that are the same are not sent again. */
  follow(steps: OrderFormStep[]) {
    this.steps = steps;
    const values = JSON.stringify(draftValues(steps));
    if (values === this.told || !(this.order.value || isReadyForDraft(steps))) return;
    this.told = values;
    this.queue.change('draft', steps);
  }

  /** Resolves with whether the draft is there and holds everything; if not, the user knows why. */
  async save() {
    this.follow(this.steps);
    return (await this.queue.save()) && this.order.value !== undefined;
  }

  /** Resolves when the server has everything, however long that takes. */
  settled() {
    return new Promise<void>((resolve) => {
      this.state.subscribe(({ unsaved }) => unsaved.length === 0 && resolve());
    });
  }

  end() {
    this.isOver = true;
    this.queue.end();
  }

  async discard() {
    this.end();
    await this.creating?.catch(() => undefined);
    if (this.id) await Orders.discardDraft(this.id);
  }

  private async create(steps: OrderFormStep[]) {
    if (this.isGuest || this.order.value) return;
    const { id } = answered(await Orders.createOrder(draftValues(steps)));
    this.order.next({ id });
    this.order.next(answered(await Orders.getOrder(id)));
    // What was not enough to make a draft is enough to change it.
    this.follow(this.steps);
  }

  private async send(steps: OrderFormStep[]): Promise<FormOrder> {
    const values = draftValues(steps);
    const order = this.order.value;
    if (this.isGuest) {
      return guestOrder(values, answered(await Orders.getPricingCalculate(values)));
    }
    if (!order?.id) throw new Error('There is no draft to update');
    const body = { ...values, ...clearedValues(steps, order) };
    return answered(await Orders.updateDraft(body, order.id));
  }
}
