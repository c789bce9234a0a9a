import { isRefusal } from '../../http/apiError';
import type { DraftFields, DraftOrder } from '../../records/orderDraft';
import { SaveQueue } from '../../saving/saveQueue';
import { Draft } from './Draft';
import { changesOf, chosenFields, isPriceable, newValues, switchedAddOns } from './draftFields';

/** A draft that is kept on the server as its form shows it, without a button that saves. */
export class AutoSavedDraft extends Draft {
  private readonly queue = new SaveQueue<'draft', DraftFields>({
    prepare: () => this.prepare(),
    send: () => this.put(),
  });
  /** The values that the queue was given last. */
  private told?: string;

  constructor(
    order?: DraftOrder,
    isGuest?: boolean,
    /** What the form shows. */
    private fields: DraftFields = {},
    /** What the draft has of that. */
    private saved = fields,
  ) {
    super(order, isGuest);
    // A visitor's draft is priced anew each time its form is opened.
    if (order && !isGuest) this.told = JSON.stringify(chosenFields(saved));
  }

  /** What is still being saved. */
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

  /**
   * Another phone has changed these values. Returns those that the form has to take over: what was
   * changed in it and is not saved yet stays.
   */
  takeOver(values: DraftFields): DraftFields {
    const own = newValues(this.saved, this.fields);
    const taken = Object.fromEntries(Object.entries(values).filter(([name]) => !(name in own)));
    this.saved = { ...this.saved, ...taken };
    return taken;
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

  override end() {
    super.end();
    this.queue.end();
  }

  override async discard() {
    this.end();
    await super.discard();
  }

  private async prepare() {
    if (this.isGuest || this.order.value?.status) return;
    // If only the reading failed, the draft has the values of the first attempt.
    if (!this.id) this.saved = this.fields;
    await this.create(chosenFields(this.fields));
    // Changes made while the draft was being created are saved now.
    this.follow(this.fields);
  }

  /** Sends only what was changed here: another phone may have changed the rest. */
  private async put() {
    // A visitor's values are priced as a whole.
    if (this.isGuest) return this.update(this.fields);
    const values = newValues(this.saved, this.fields);
    const changes = changesOf(values, this.order.value ?? {});
    if (changes.new_vas_features) {
      const { new_vas_features: before } = this.saved;
      changes.new_vas_features = switchedAddOns(before ?? [], changes.new_vas_features);
    }
    try {
      if (Object.keys(changes).length > 0) await this.update(changes);
      this.saved = { ...this.saved, ...values };
    } catch (failure) {
      // If another phone has deleted the draft, it is created again.
      if (!isRefusal(failure) || (await this.isThere())) throw failure;
      await this.prepare();
    }
  }
}
