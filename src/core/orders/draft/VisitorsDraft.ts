import type { DraftOrder } from '../../records/orderDraft';
import { AutoSavedDraft, type DraftForm } from './AutoSavedDraft';
import { visitorsOrder } from './visitorsOrder';

/**
 * The draft of what a visitor has begun, whoever goes on with it: the phone keeps all of it until the
 * server has the draft.
 */
export class VisitorsDraft extends AutoSavedDraft {
  constructor(form: DraftForm) {
    const { fields, files, writer } = visitorsOrder.value;
    const writers = [...(form.writers ?? []), writer];
    super({ ...form, fields: { ...form.fields, ...fields }, writers });
    this.files.next(files);
    const keep = () => {
      if (this.id || this.isOver) return;
      visitorsOrder.change({ fields: this.fields.value, files: this.files.value });
    };
    this.fields.subscribe(keep);
    this.files.subscribe(keep);
  }

  override discard() {
    visitorsOrder.drop();
    return super.discard();
  }

  protected override made(order: DraftOrder) {
    super.made(order);
    visitorsOrder.change({ writer: undefined });
    visitorsOrder.drop();
  }
}
