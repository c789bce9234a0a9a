import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { ValueSubject } from '@/core/live/subject';
import { log } from '@/core/log';
import { Orders } from '@/core/orders';
import { allowedVisibility } from '@/core/orders/draft/allowedVisibility';
import { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import { fieldsOf, newValues } from '@/core/orders/draft/draftFields';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import type { Directory } from '@/core/records/directory';
import type { AssignmentTypeDetails, DraftFields, DraftOrder } from '@/core/records/orderDraft';
import { buildSteps, updateFormStepsBasedOnBudget } from './buildSteps';
import { makeOpenStepEditor } from './openStepEditor';
import type { OrderFormStep, StepFlag } from './orderFormStep';
import { fitsSources, hasOtherUnit, isThesis, knownDetails, noSize } from './sizeUnit';
import { openStep, saveStep } from './stepFlow';

interface FormState {
  /** What the customer has chosen, by the names of the draft. */
  fields: DraftFields;
  formStep: OrderFormStep[];
  directoryInfo: Partial<Directory>;
  /** How the chosen assignment type is counted. */
  assignmentTypeCheck?: AssignmentTypeDetails;
}

type FormSource = Partial<Pick<OrderFormParams, 'draftOrder' | 'vasList' | 'draftDefault'>>;

const typeOf = (product?: number | null) =>
  Constants.directoryValue?.types.find(({ value }) => value === product);

/** The state of the order form: its steps, and the draft that they fill in. */
export class OrderFormModel {
  readonly state: ValueSubject<FormState>;
  readonly draft: AutoSavedDraft;
  readonly openEditor = makeOpenStepEditor();
  readonly settings = Constants.settingsValue;
  readonly vasList: NonNullable<OrderFormParams['vasList']>;
  /** Where the choice of a deadline starts. */
  readonly firstDeadline?: Date;
  /** The assignment type whose details were asked for last. */
  private askedType?: number;
  /** The draft as it was read last. */
  private known?: DraftOrder;

  constructor({ draftOrder, vasList, draftDefault }: FormSource, isGuest: boolean) {
    this.offerSources(draftOrder?.product);
    const directoryInfo: Partial<Directory> = { ...Constants.directoryValue };
    const steps = buildSteps({ directory: directoryInfo, draft: draftOrder });
    const quantity_type_key = draftOrder?.quantity_type_key;
    const saved = draftOrder ? fieldsOf(draftOrder, { directory: directoryInfo, vasList }) : {};
    const fields = { ...saved, ...(draftOrder && allowedVisibility(draftOrder)) };
    this.vasList = vasList ?? [];
    this.firstDeadline = draftDefault?.deadline;
    this.state = new ValueSubject<FormState>({
      fields,
      formStep: updateFormStepsBasedOnBudget(steps, this.settings),
      directoryInfo,
      assignmentTypeCheck: quantity_type_key
        ? { quantity_type_key }
        : knownDetails(directoryInfo, draftOrder?.product),
    });
    this.draft = new AutoSavedDraft(draftOrder, isGuest, fields, saved);
    if (!isGuest) this.draft.order.subscribe((order) => this.takeOver(order));
  }

  /** Begins to follow the fields. */
  start() {
    this.change({});
  }

  /** Takes what a step has saved, and goes on to the next one. */
  saveStep = (flag: StepFlag, values: DraftFields) => {
    const fields = this.fieldsWith({ ...this.openEditor.changes(), ...values });
    this.change({
      fields,
      formStep: saveStep(this.state.value.formStep, flag, fields),
      directoryInfo: { ...Constants.directoryValue },
    });
  };

  pressCard = (index: number) => {
    this.keepOpenStep();
    const { formStep } = this.state.value;
    this.change({ formStep: openStep(formStep, index) });
    // The subject is the next step, and its list of recent subjects may have changed.
    if (formStep[index]?.flag === 'topic') void this.readSubjects();
  };

  /** Keeps the changes of the open step when it is left without its button. */
  keepOpenStep = () => {
    const changes = this.openEditor.changes();
    if (changes) this.change({ fields: this.fieldsWith(changes) });
  };

  /** Sets the deadline and leaves every step as open or closed as it is. */
  moveDeadline(deadline: string) {
    this.change({ fields: { ...this.state.value.fields, deadline } });
  }

  /** Shows what another phone has changed in the draft. */
  private takeOver(order?: DraftOrder) {
    const former = this.known;
    this.known = order?.status ? order : undefined;
    if (!former || !order?.status) return;
    const options = { directory: this.state.value.directoryInfo, vasList: this.vasList };
    const changed = newValues(fieldsOf(former, options), fieldsOf(order, options));
    const values = this.draft.takeOver(changed);
    if (Object.keys(values).length === 0) return;
    const { quantity_type_key } = order;
    this.change({
      fields: { ...this.state.value.fields, ...values },
      // The size comes along, in the unit of its type.
      ...(values.product && { assignmentTypeCheck: { quantity_type_key } }),
    });
  }

  private fieldsWith(values: DraftFields): DraftFields {
    const fields = { ...this.state.value.fields, ...values };
    if (!values.product) return fields;
    this.offerSources(values.product);
    const isFitting = fitsSources(typeOf(values.product), fields.number_of_sources);
    return isFitting ? fields : { ...fields, number_of_sources: null };
  }

  private change(changes: Partial<FormState>) {
    this.state.next({ ...this.state.value, ...changes });
    const { product } = this.state.value.fields;
    if (product && product !== this.askedType) {
      this.askedType = product;
      this.hold(knownDetails(this.state.value.directoryInfo, product));
      void this.readDetails(product);
    }
    this.draft.follow(this.state.value.fields);
  }

  /** A thesis may have more sources than the other types. */
  private offerSources(product?: number | null) {
    Constants.updateDirectory(isThesis(typeOf(product)));
  }

  private hold(details?: AssignmentTypeDetails) {
    if (!details) return;
    const { assignmentTypeCheck, formStep, fields } = this.state.value;
    const isReset = hasOtherUnit(assignmentTypeCheck, details);
    this.state.next({
      ...this.state.value,
      assignmentTypeCheck: details,
      ...(isReset && {
        fields: { ...fields, ...noSize },
        formStep: formStep.map((step) =>
          step.flag === 'quantity'
            ? { ...step, displayComplete: false, displayUnComplete: true }
            : step,
        ),
      }),
    });
  }

  private async readDetails(type: number) {
    try {
      const details = await Orders.checkAssignmentType(type, this.draft.isGuest);
      if (type !== this.state.value.fields.product) return;
      this.hold(details);
      this.draft.follow(this.state.value.fields);
    } catch (failure) {
      handleError(failure);
    }
  }

  private async readSubjects() {
    try {
      await Constants.getDirectory(this.draft.isGuest);
      this.offerSources(this.state.value.fields.product);
      this.change({ directoryInfo: { ...Constants.directoryValue } });
    } catch (failure) {
      // The known subjects are good enough.
      log('Read the directory', failure);
    }
  }
}
