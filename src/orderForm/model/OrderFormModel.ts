import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { ValueSubject } from '@/core/live/subject';
import { log } from '@/core/log';
import { Orders } from '@/core/orders';
import type { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import { isPriceable, type StepFlag } from '@/core/orders/draft/draftFields';
import { openDraftForm, takeBack } from '@/core/orders/draft/leftDrafts';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import type { AssignmentTypeDetails, DraftFields } from '@/core/records/orderDraft';
import { buildSteps, firstUnfilled, type Place } from './buildSteps';
import { makeOpenStepEditor } from './openStepEditor';
import { fitsSources, hasOtherUnit, isThesis, knownDetails, noSize } from './sizeUnit';

interface FormState extends Place {
  /** The unit of the chosen assignment type, and which fields it has. */
  assignmentTypeCheck?: AssignmentTypeDetails;
}

type FormSource = Partial<Pick<OrderFormParams, 'draftOrder' | 'vasList' | 'writer'>>;

const typeOf = (product?: number | null) =>
  Constants.directoryValue?.types.find(({ value }) => value === product);

/** The state of the order form: its steps, and the draft with the fields that they fill in. */
export class OrderFormModel {
  readonly state: ValueSubject<FormState>;
  readonly draft: AutoSavedDraft;
  readonly openEditor = makeOpenStepEditor();
  readonly vasList: NonNullable<OrderFormParams['vasList']>;
  private readonly hasVisibility: boolean;
  /** The assignment type whose details were asked for last. */
  private askedType?: number;

  constructor({ draftOrder, vasList, writer }: FormSource, isGuest: boolean) {
    this.offerSources(draftOrder?.product);
    this.vasList = vasList ?? [];
    this.draft = openDraftForm({ order: draftOrder, vasList, writers: [writer], isGuest });
    const { available_private_order } = Constants.settingsValue ?? {};
    this.hasVisibility = Boolean(available_private_order || this.fields.is_private);
    this.state = new ValueSubject<FormState>({ asked: this.firstUnfilled });
  }

  /** The steps with these fields, at this place in the form. */
  stepsOf = (fields = this.fields, place: Place = this.state.value) =>
    buildSteps(fields, this.hasVisibility, place);

  /**
   * Called once the form is open: takes back an order that waits to be placed, and reads the
   * details of its type.
   */
  start() {
    takeBack(this.draft);
    this.followType();
    // What a visitor has filled in earlier gets today's price, or becomes a customer's draft.
    if (!this.draft.isBegun && isPriceable(this.fields)) void this.draft.saveAll();
  }

  /** Takes what the customer has chosen. Sources that a new type does not allow are left out. */
  take(values: DraftFields) {
    const { product, number_of_sources = this.fields.number_of_sources } = values;
    const isFitting = !product || fitsSources(typeOf(product), number_of_sources);
    this.draft.take(isFitting ? values : { ...values, number_of_sources: null });
    this.followType();
  }

  /** Asks for a step again. */
  ask(flag: StepFlag) {
    this.change({ asked: flag, reopened: undefined });
  }

  /** Shows what another phone has made of the draft, but never in place of what is being typed. */
  async readAgain() {
    await this.draft.read();
    const before = this.fields;
    if (!this.openEditor.changes()) this.draft.showNews();
    if (this.fields === before) return;
    // The other phone has already chosen a size for the new type, so it must not be cleared.
    if (this.fields.product !== this.askedType) this.change({ assignmentTypeCheck: undefined });
    this.followType();
    this.goOn();
  }

  /** Takes what a step has saved, and goes on to the next one. */
  saveStep = (flag: StepFlag, values: DraftFields) => {
    this.take({ ...this.openEditor.changes(), ...values });
    if (flag === this.state.value.asked) this.goOn();
    else this.change({ reopened: undefined });
  };

  pressCard = (flag: StepFlag) => {
    takeBack(this.draft);
    this.keepOpenStep();
    this.change({ reopened: flag });
    // The subject is the next step, and its list of recent subjects may have changed.
    if (flag === 'topic') void this.readSubjects();
  };

  /** Keeps the changes of the open step when it is left without its button. */
  keepOpenStep = () => this.take(this.openEditor.changes() ?? {});

  private get fields() {
    return this.draft.fields.value;
  }

  private get firstUnfilled() {
    return firstUnfilled(this.fields, this.hasVisibility);
  }

  private change(changes: Partial<FormState>) {
    this.state.next({ ...this.state.value, ...changes });
  }

  private goOn() {
    this.change({ asked: this.firstUnfilled, reopened: undefined });
  }

  /** Reads the unit of the chosen type, and offers the numbers of sources that the type allows. */
  private followType() {
    const { product } = this.fields;
    if (!product || product === this.askedType) return;
    this.askedType = product;
    this.offerSources(product);
    this.hold(knownDetails(Constants.directoryValue ?? {}, product));
    void this.readDetails(product);
  }

  /** A thesis may have more sources than the other types. */
  private offerSources(product?: number | null) {
    Constants.updateDirectory(isThesis(typeOf(product)));
  }

  private hold(details?: AssignmentTypeDetails) {
    if (!details) return;
    const { assignmentTypeCheck } = this.state.value;
    this.change({ assignmentTypeCheck: details });
    if (!hasOtherUnit(assignmentTypeCheck, details)) return;
    this.draft.take(noSize);
    this.goOn();
  }

  private async readDetails(type: number) {
    try {
      const details = await Orders.checkAssignmentType(type, this.draft.isGuest);
      if (type === this.fields.product) this.hold(details);
    } catch (failure) {
      handleError(failure);
    }
  }

  private async readSubjects() {
    try {
      await Constants.getDirectory(this.draft.isGuest);
      this.offerSources(this.fields.product);
    } catch (failure) {
      // The known subjects are good enough.
      log('Read the directory', failure);
    }
  }
}
