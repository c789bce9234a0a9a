import { isRefusal } from '../../http/apiError';
import type { DraftFields } from '../../records/orderDraft';
import { SaveQueue } from '../../saving/saveQueue';
import { Draft } from './Draft';
import { changesOf, chosenFields, isPriceable } from './draftFields';

/** A draft that is kept on the server as its form shows it, without a button that saves. */
export class AutoSavedDraft extends Draft {
  private readonly queue = new SaveQueue<'draft', DraftFields>({
    prepare: (fields) => this.prepare(fields),
    send: (fields) => this.put(fields),
  });
  private fields: DraftFields = {};
  /** The values that the queue was given last. */
  private told?: string;

  /** What of the values is on its way. */
  get state() {
    return this.queue.state;
  }

  /** Takes the values as they are now; the same ones are not sent again. */
  follow(fields: DraftFields) {
    this.fields = fields;
    const values = JSON.stringify(chosenFields(fields));
    if (values === this.told || !(this.order.value || isPriceable(fields))) return;
    this.told = values;
    this.queue.change('draft', fields);
  }

  /** Resolves with whether the draft is there and holds everything; if not, the user knows why. */
  async save() {
    this.follow(this.fields);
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

  override async discard() {
    this.end();
    await super.discard();
  }

  private async prepare(fields: DraftFields) {
    if (this.isGuest || this.order.value?.status) return;
    await this.create(chosenFields(fields));
    // What was not enough to make a draft is enough to change it.
    this.follow(this.fields);
  }

  private async put(fields: DraftFields) {
    try {
      await this.update(changesOf(fields, this.order.value ?? {}));
    } catch (failure) {
      // Another phone may have deleted the draft, while this one goes on with it.
      if (this.isGuest || !isRefusal(failure) || (await this.isThere())) throw failure;
      await this.create(chosenFields(fields));
    }
  }
}
