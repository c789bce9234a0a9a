import { randomUUID } from 'expo-crypto';
import type { DraftOrder } from '../../records/orderDraft';
import { AutoSavedDraft, type DraftForm } from './AutoSavedDraft';
import { type VisitorsOrder, visitorsOrders } from './visitorsOrders';

/**
 * The draft of an order that was begun before signing in. The phone keeps all of it until the
 * server has the draft.
 */
export class VisitorsDraft extends AutoSavedDraft {
  readonly begunId: string;

  constructor(form: DraftForm, begun: Partial<VisitorsOrder> = {}) {
    const { id = randomUUID(), fields = {}, files = [], writer } = begun;
    const writers = [...(form.writers ?? []), writer];
    super({ ...form, fields: { ...form.fields, ...fields }, writers });
    this.begunId = id;
    this.files.next(files);
    const opened = this.fields.value;
    const keep = () => {
      // Opening the form without a change begins no order.
      const isChanged = this.fields.value !== opened || this.files.value !== files;
      if (!isChanged || this.id || this.isOver) return;
      const shown = { fields: this.fields.value, files: this.files.value };
      visitorsOrders.change(id, { ...shown, agreed: undefined });
    };
    this.fields.subscribe(keep);
    this.files.subscribe(keep);
  }

  override discard() {
    // The writer whom the visitor has chosen stays for their next order.
    const nothing = { fields: {}, files: [], agreed: undefined };
    if (this.isGuest) visitorsOrders.change(this.begunId, nothing);
    else visitorsOrders.drop(this.begunId);
    return super.discard();
  }

  protected override made(order: DraftOrder) {
    super.made(order);
    visitorsOrders.drop(this.begunId);
  }
}
