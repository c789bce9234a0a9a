import { Constants } from '../../constants';
import { handleError, showProblem } from '../../failures/errorHandler';
import { FileUploaderService } from '../../files/FileUploaderService';
import { isRefusal } from '../../http/apiError';
import { ValueSubject } from '../../live/subject';
import type { DraftFields, DraftOrder } from '../../records/orderDraft';
import type { VasFeature } from '../../records/vasFeature';
import { SaveQueue } from '../../saving/saveQueue';
import { Draft, placedAlready } from './Draft';
import { changesOf, chosenFields, fieldsOf, holds, isPriceable, newsOf } from './draftFields';
import { filesOfNewDraft } from './filesOfNewDraft';
import { type Refusals, refusedFields } from './refusedFields';
import { keepWriters } from './writersOfDraft';

const DELETED_ELSEWHERE =
  'This draft has been deleted on another device. What you see here is kept in a new one, without its files';

export interface DraftForm {
  /** The draft to go on with. */
  order?: DraftOrder;
  /** What the form shows at first; else what the draft holds. */
  fields?: DraftFields;
  /** All add-ons that there are. */
  vasList?: VasFeature[];
  /** To be invited once the order is placed. */
  writers?: (number | undefined)[];
  isGuest?: boolean;
  /** Shows no message when the server cannot be reached, because the screen says so elsewhere. */
  isQuiet?: boolean;
}

type Name = keyof DraftFields;

/**
 * A draft and what its form shows. What the server lacks of that is sent in one request at a time: the
 * whole draft while it has no id, then only what was changed. A failure leaves everything as it was.
 */
export class AutoSavedDraft extends Draft {
  /** What the form shows. Only `take` and `showNews` change it. */
  readonly fields: ValueSubject<DraftFields>;
  readonly files = filesOfNewDraft(this);
  /** Why the server refuses a field as it is now. The others are saved without it. */
  readonly refused = new ValueSubject<Refusals>({});
  private readonly queue: SaveQueue<'deletion' | 'draft', DraftFields>;
  private readonly vasList?: VasFeature[];
  private readonly writers: number[];

  constructor({ order, fields, vasList, writers = [], isGuest, isQuiet }: DraftForm = {}) {
    super(order, isGuest);
    this.queue = new SaveQueue<'deletion' | 'draft', DraftFields>({
      send: (changes, key) => (key === 'deletion' ? this.delete() : this.send(changes)),
      isQuiet,
    });
    this.vasList = vasList;
    this.writers = writers.filter((writer) => writer !== undefined);
    this.fields = new ValueSubject(fields ?? (order ? fieldsOf(order, this.known) : {}));
  }

  /** What is still being saved. */
  get state() {
    return this.queue.state;
  }

  /** Nothing waits to be saved, and the server has refused nothing. */
  get isSaved() {
    return this.state.value.unsaved.length === 0 && Object.keys(this.refused.value).length === 0;
  }

  /** The server has the draft, or it is being saved. */
  get isBegun() {
    return this.order.value !== undefined || this.state.value.unsaved.length > 0;
  }

  /** Takes what the customer has chosen, and saves it as soon as there is enough for a draft. */
  take(values: DraftFields) {
    const before = this.fields.value;
    const isNew = (name: Name) => JSON.stringify(before[name]) !== JSON.stringify(values[name]);
    // Values that come together are sent together, also those that have not changed.
    if (!Object.keys(values).some((name) => isNew(name as Name))) return;
    this.fields.next({ ...before, ...values });
    this.refused.next(only(this.refused.value, (name) => !(name in values)));
    if (this.isBegun || isPriceable(this.fields.value)) {
      this.queue.change('draft', { ...this.queue.values.draft, ...values });
    }
  }

  /**
   * Sends now what waits, what has failed and what was refused. Resolves with whether the draft is
   * there and holds everything; if not, the user knows why.
   */
  async save() {
    const refused = only(this.fields.value, (name) => name in this.refused.value);
    if (Object.keys(refused).length > 0) {
      this.refused.next({});
      this.queue.change('draft', { ...this.queue.values.draft, ...refused });
    }
    return (await this.queue.save()) && this.isSaved && this.order.value !== undefined;
  }

  /** Saves all that the form shows, and overwrites what another phone has changed in the draft. */
  saveAll() {
    this.queue.change('draft', this.fields.value);
    return this.save();
  }

  /** Leaves the draft as the server has it. */
  giveUpChanges() {
    this.refused.next({});
    this.queue.drop('draft');
  }

  /** Deletes the draft. If that fails, the user is told why, and the draft stays as it was. */
  async discard() {
    // Unsaved changes wait behind the deletion, in case it fails.
    const { draft: unsaved } = this.queue.values;
    this.queue.drop('draft');
    this.queue.change('deletion', {});
    if (unsaved) this.queue.change('draft', unsaved);
    await this.queue.save();
    // A draft without an id ends even if the deletion failed, so that it is not created later.
    if (!this.id) this.end();
    this.queue.drop('deletion');
  }

  async readAgain() {
    await this.read();
    this.showNews();
  }

  /** Shows what another phone has changed in the draft, unless something is still unsaved here. */
  showNews() {
    const { order, fields } = this;
    if (!this.isSaved || order.value?.status !== 'DRAFT' || this.isGuest) return;
    const news = newsOf(order.value, fields.value, this.known);
    if (Object.keys(news).length > 0) fields.next({ ...fields.value, ...news });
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

  protected override async delete() {
    await this.find();
    await super.delete();
    for (const file of FileUploaderService.ofOrder(this.id ?? 0)) file.cancel();
    this.end();
  }

  protected override made(order: DraftOrder) {
    super.made(order);
    if (this.id && this.writers.length > 0) void keepWriters(this.id, this.writers);
  }

  private get known() {
    return { directory: Constants.directoryValue, vasList: this.vasList };
  }

  private async send(changes: DraftFields) {
    await this.find();
    // A visitor has no draft to change: all values are priced together.
    if (this.isGuest) return this.sendAccepted(this.fields.value, (all) => this.priceAll(all));
    if (!this.id) return this.createAll();
    try {
      await this.sendAccepted(changes, (values) => this.update(changesOf(values)));
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      if (!(await this.isThere())) {
        showProblem(DELETED_ELSEWHERE);
        return this.createAll();
      }
      // An earlier try to place the order may have worked although its reply was lost.
      if (holds(this.order.value ?? {}, this.fields.value)) return;
      throw this.isPlaced ? placedAlready : failure;
    }
  }

  private createAll() {
    return this.sendAccepted(this.fields.value, (all) => this.create(chosenFields(all)));
  }

  /** Sends the values; those that are refused are marked, and the others are sent without them. */
  private async sendAccepted(
    values: DraftFields,
    request: (values: DraftFields) => Promise<unknown>,
  ) {
    const sent = only(values, (name) => !(name in this.refused.value));
    if (Object.keys(sent).length === 0) return;
    try {
      await request(sent);
    } catch (failure) {
      // A field that was changed meanwhile is not marked: its new value is sent next.
      const isShown = (name: Name) => !(name in sent) || sent[name] === this.fields.value[name];
      const refused = only(refusedFields(failure), isShown);
      this.refused.next({ ...this.refused.value, ...refused });
      if (!Object.keys(refused).some((name) => name in sent)) throw failure;
      handleError(failure);
      await this.sendAccepted(values, request);
    }
  }
}

/** The fields with the wanted names. */
const only = <Fields extends DraftFields | Refusals>(
  fields: Fields,
  isWanted: (name: Name) => boolean,
) =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => isWanted(name as Name))) as Fields;
