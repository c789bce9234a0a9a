import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { ValueSubject } from '@/core/live/subject';
import { log } from '@/core/log';
import { Orders } from '@/core/orders';
import type { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import { isPriceable } from '@/core/orders/draft/draftFields';
import { openDraftForm } from '@/core/orders/draft/leftDrafts';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import type { AssignmentTypeDetails, DraftFields } from '@/core/records/orderDraft';
import { buildSteps } from './buildSteps';
import { makeOpenStepEditor } from './openStepEditor';
import type { OrderFormStep, StepFlag } from './orderFormStep';
import { fitsSources, hasOtherUnit, isThesis, knownDetails, noSize } from './sizeUnit';
import { markStep, openStep } from './stepFlow';

interface FormState {
  formStep: OrderFormStep[];
  /** How the chosen assignment type is counted. */
  assignmentTypeCheck?: AssignmentTypeDetails;
}

type FormSource = Partial<
  Pick<OrderFormParams, 'draftOrder' | 'vasList' | 'draftDefault' | 'writer'>
>;

const typeOf = (product?: number | null) =>
  Constants.directoryValue?.types.find(({ value }) => value === product);

/** The state of the order form: its steps, and the draft with the fields that they fill in. */
export class OrderFormModel {
  readonly state: ValueSubject<FormState>;
  readonly draft: AutoSavedDraft;
  readonly openEditor = makeOpenStepEditor();
  readonly vasList: NonNullable<OrderFormParams['vasList']>;
  /** Where the choice of a deadline starts. */
  readonly firstDeadline?: Date;
  /** The assignment type whose details were asked for last. */
  private askedType?: number;

  constructor({ draftOrder, vasList, draftDefault, writer }: FormSource, isGuest: boolean) {
    this.offerSources(draftOrder?.product);
    this.vasList = vasList ?? [];
    this.firstDeadline = draftDefault?.deadline;
    this.draft = openDraftForm({ order: draftOrder, vasList, writers: [writer], isGuest });
    this.state = new ValueSubject<FormState>({
      formStep: buildSteps(this.fields, Constants.settingsValue?.available_private_order),
    });
  }

  /** Begins to work with what the form was opened with. */
  start() {
    this.followType();
    // What a visitor has filled in earlier gets today's price, or becomes a customer's draft.
    if (!this.draft.isBegun && isPriceable(this.fields)) void this.draft.saveAll();
  }

  /** What the customer has chosen. Nothing else changes a field but `readAgain`. */
  take(values: DraftFields) {
    const { product, number_of_sources = this.fields.number_of_sources } = values;
    const isFitting = !product || fitsSources(typeOf(product), number_of_sources);
    this.draft.take(isFitting ? values : { ...values, number_of_sources: null });
    this.followType();
  }

  /** Opens a step that was done again, because what it holds does not fit any more. */
  ask(flag: StepFlag, values: DraftFields = {}) {
    this.draft.take(values);
    const { formStep } = this.state.value;
    const isDone = formStep.some((step) => step.flag === flag && step.isDone);
    if (isDone) this.change({ formStep: markStep(formStep, flag, false) });
  }

  /** Shows what another phone has made of the draft. */
  async readAgain() {
    await this.draft.readAgain();
    if (this.fields.product === this.askedType) return;
    // The other phone has chosen a size for the new type: it is not asked for again.
    this.change({ assignmentTypeCheck: undefined });
    if (!this.fields.quantity) this.ask('quantity');
    this.followType();
  }

  /** Takes what a step has saved, and goes on to the next one. */
  saveStep = (flag: StepFlag, values: DraftFields) => {
    this.change({ formStep: markStep(this.state.value.formStep, flag, true) });
    this.take({ ...this.openEditor.changes(), ...values });
  };

  pressCard = (index: number) => {
    this.keepOpenStep();
    const { formStep } = this.state.value;
    this.change({ formStep: openStep(formStep, index) });
    // The subject is the next step, and its list of recent subjects may have changed.
    if (formStep[index]?.flag === 'topic') void this.readSubjects();
  };

  /** Keeps the changes of the open step when it is left without its button. */
  keepOpenStep = () => this.take(this.openEditor.changes() ?? {});

  private get fields() {
    return this.draft.fields.value;
  }

  private change(changes: Partial<FormState>) {
    this.state.next({ ...this.state.value, ...changes });
  }

  /** Learns how the chosen type is counted, and how many sources it may have. */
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
    if (hasOtherUnit(assignmentTypeCheck, details)) this.ask('quantity', noSize);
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
