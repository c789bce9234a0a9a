import { Constants } from '../../constants';
import { handleError } from '../../failures/errorHandler';
import { isRefusal } from '../../http/apiError';
import { ValueSubject } from '../../live/subject';
import type { DraftFields, DraftOrder } from '../../records/orderDraft';
import type { VasFeature } from '../../records/vasFeature';
import { SaveQueue } from '../../saving/saveQueue';
import { Draft } from './Draft';
import { changesOf, chosenFields, fieldsOf, holds, isPriceable } from './draftFields';
import { filesOfNewDraft } from './filesOfNewDraft';
import { type Refusals, refusedFields } from './refusedFields';
import { keepWriters } from './writersOfDraft';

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
}

type Name = keyof DraftFields;

/**
 * A draft and what its form shows. Only the customer writes into the fields, or a fresh reading while
 * nothing is unsaved: what the server answers to a change goes into `order` alone.
 */
export class AutoSavedDraft extends Draft {
  readonly fields: ValueSubject<DraftFields>;
  readonly files = filesOfNewDraft(this);
  /** Why the server does not take a field as it is now. The others are saved without it. */
  readonly refused = new ValueSubject<Refusals>({});
  private readonly queue = new SaveQueue<'draft', DraftFields>({
    prepare: () => this.prepare(),
    send: (changes) => this.saveChanges(changes),
  });
  private readonly vasList?: VasFeature[];
  private readonly writers: number[];

  constructor({ order, fields, vasList, writers = [], isGuest }: DraftForm = {}) {
    super(order, isGuest);
    this.vasList = vasList;
    this.writers = writers.filter((writer) => writer !== undefined);
    this.fields = new ValueSubject(fields ?? this.readFields());
  }

  /** What is still being saved. */
  get state() {
    return this.queue.state;
  }

  /** The server has everything that it takes. */
  get isSaved() {
    return this.state.value.unsaved.length === 0 && Object.keys(this.refused.value).length === 0;
  }

  /** The server has the draft, or is being told of it. */
  get isBegun() {
    return this.order.value !== undefined || this.state.value.unsaved.length > 0;
  }

  /** Takes what the customer has chosen, and saves it as soon as there is enough for a draft. */
  take(values: DraftFields) {
    const before = this.fields.value;
    const isNew = (name: Name) =>
      JSON.stringify(before[name] ?? null) !== JSON.stringify(values[name] ?? null);
    // Values that come together belong together.
    if (Object.keys(only(values, isNew)).length === 0) return;
    this.fields.next({ ...before, ...values });
    this.refused.next(only(this.refused.value, (name) => !(name in values)));
    if (this.isBegun || isPriceable(this.fields.value)) {
      this.queue.change('draft', { ...this.queue.values.draft, ...values });
    }
  }

  /** Resolves with whether the draft is there and holds everything; if not, the user knows why. */
  async save() {
    return (await this.queue.save()) && this.isSaved && this.order.value !== undefined;
  }

  /** Saves all that is shown, also over what another phone has made of the draft. */
  saveAll() {
    this.refused.next({});
    this.queue.change('draft', this.fields.value);
    return this.save();
  }

  /** Shows what another phone has made of the draft, unless something is not saved here. */
  async readAgain() {
    if (this.isGuest) return;
    await this.read();
    if (this.isSaved && this.order.value?.status === 'DRAFT') this.fields.next(this.readFields());
  }

  /** Whether the server has the order as it is shown here. */
  isAsShown() {
    return holds(this.order.value ?? {}, this.fields.value);
  }

  /** Resolves when the server has everything, however long that takes. */
  settled() {
    return new Promise<void>((resolve) => {
      this.state.subscribe(({ unsaved }) => unsaved.length === 0 && resolve());
    });
  }

  override async create(fields: Parameters<Draft['create']>[0]) {
    await super.create(fields);
    if (this.id && this.writers.length > 0) await keepWriters(this.id, this.writers);
  }

  override end() {
    super.end();
    this.queue.end();
  }

  override async discard() {
    this.end();
    await super.discard();
  }

  private readFields() {
    const known = { directory: Constants.directoryValue, vasList: this.vasList };
    return this.order.value ? fieldsOf(this.order.value, known) : {};
  }

  private async prepare() {
    if (this.isGuest || this.order.value?.status) return;
    await this.sendAccepted(this.fields.value, (fields) => this.create(chosenFields(fields)));
  }

  private async saveChanges(changes: DraftFields) {
    // A visitor's values are priced as a whole.
    if (this.isGuest) return this.sendAccepted(this.fields.value, (fields) => this.update(fields));
    try {
      await this.sendAccepted(changes, (values) => this.update(changesOf(values)));
    } catch (failure) {
      // If another phone has deleted the draft, it is created again.
      if (!isRefusal(failure) || (await this.isThere())) throw failure;
      await this.prepare();
    }
  }

  /** Sends the values; those that are refused are marked, and the others are sent without them. */
  private async sendAccepted(
    values: DraftFields,
    request: (values: DraftFields) => Promise<unknown>,
  ) {
    const sent = only(values, (name) => !(name in this.refused.value));
    try {
      await request(sent);
    } catch (failure) {
      // What has been changed meanwhile is sent next.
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
