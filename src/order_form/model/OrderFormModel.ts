import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { ValueSubject } from '@/core/live/stream';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { Orders } from '@/core/orders';
import { FormControl } from '@/ui/forms/formControl';
import type { OrderFormParams } from '@/core/orders/orderFormParams';
import { buildSteps, updateFormStepsBasedOnBudget } from './buildSteps';
import { DraftSync } from './DraftSync';
import type { OrderFormStep } from './orderFormStep';
import { hasOtherUnit, isThesis, knownDetails, resetSize } from './sizeUnit';
import { openStep, positionOf, saveStep } from './stepFlow';
import type { FormDirectory, SetValue } from './stepInputs';
import { createGroupsWithRecentSubjects } from './subjectGroups';

interface FormState {
  formStep: OrderFormStep[];
  directoryInfo: FormDirectory;
  /** How the chosen assignment type is counted. */
  assignmentTypeCheck?: AssignmentTypeDetails;
}

type FormSource = Pick<OrderFormParams, 'draftOrder' | 'vasList'>;

const typeOf = (steps: OrderFormStep[]) => steps[0]?.product?.value;

/** The order form apart from its looks: the steps with their values, and the draft behind them. */
export class OrderFormModel {
  readonly state: ValueSubject<FormState>;
  readonly sync: DraftSync;
  readonly settings = Constants.settingsValue;
  /** The assignment type whose details were asked for last. */
  private askedType?: number;

  constructor(
    { draftOrder: draft, vasList }: FormSource,
    private readonly isGuest: boolean,
  ) {
    const type = Constants.directoryValue?.types.find(({ value }) => value === draft?.product);
    if (Constants.directoryValue) Constants.updateDirectory(isThesis(type));
    const directoryInfo = { ...Constants.directoryValue, vasList };
    const steps = buildSteps({ directory: directoryInfo, draft, vasList });
    const quantity_type_key = draft?.quantity_type_key;
    this.state = new ValueSubject<FormState>({
      formStep: updateFormStepsBasedOnBudget(steps, this.settings),
      directoryInfo,
      assignmentTypeCheck: quantity_type_key
        ? { quantity_type_key }
        : knownDetails(directoryInfo, type),
    });
    this.sync = new DraftSync(draft, isGuest);
  }

  /** Begins to follow the values. */
  start() {
    this.change(this.state.value);
  }

  setValue: SetValue = (index, step, values) => {
    this.change({ formStep: saveStep(this.state.value.formStep, index, step, values) });
  };

  pressCard = (index: number) => {
    const { formStep } = this.state.value;
    this.change({ formStep: openStep(formStep, index) });
    // The subject comes next, and the recent ones may have changed.
    if (formStep[index]?.flag === 'topic') void this.readSubjects();
  };

  setDirectoryInfo = (directoryInfo: FormDirectory) => {
    const { subjects = [], number_of_sources } = directoryInfo;
    const lists: Partial<Record<OrderFormStep['flag'], Partial<OrderFormStep>>> = {
      subject: {
        directoryGroup: createGroupsWithRecentSubjects(subjects),
        directoryTypes: subjects,
      },
      number_of_sources: { directoryTypes: number_of_sources },
    };
    const formStep = this.state.value.formStep.map((step) => ({ ...step, ...lists[step.flag] }));
    this.change({ directoryInfo, formStep });
  };

  /** Sets the deadline and leaves every step as open or closed as it is. */
  moveDeadline(deadline: string) {
    const { formStep } = this.state.value;
    const at = positionOf(formStep, 'deadline');
    const moved = formStep.map((step, index) =>
      index === at && step.deadline
        ? { ...step, deadline: FormControl.setValue(deadline, step.deadline) }
        : step,
    );
    this.change({ formStep: moved });
  }

  private change(fields: Partial<FormState>) {
    this.state.next({ ...this.state.value, ...fields });
    const type = typeOf(this.state.value.formStep);
    if (type?.value && type.value !== this.askedType) {
      this.askedType = type.value;
      this.hold(knownDetails(this.state.value.directoryInfo, type));
      void this.readDetails(type.value);
    }
    this.sync.follow(this.state.value.formStep);
  }

  private hold(details?: AssignmentTypeDetails) {
    if (!details) return;
    const { assignmentTypeCheck, formStep } = this.state.value;
    const isReset = hasOtherUnit(assignmentTypeCheck, details);
    this.state.next({
      ...this.state.value,
      assignmentTypeCheck: details,
      formStep: isReset ? resetSize(formStep) : formStep,
    });
  }

  private async readDetails(type: number) {
    try {
      const details = await Orders.checkAssignmentType(type, this.isGuest);
      if (type !== typeOf(this.state.value.formStep)?.value) return;
      this.hold(details);
      this.sync.follow(this.state.value.formStep);
    } catch (failure) {
      handleError(failure);
    }
  }

  private async readSubjects() {
    try {
      await Constants.getDirectory(this.isGuest);
      Constants.updateDirectory(isThesis(typeOf(this.state.value.formStep)));
      const { vasList } = this.state.value.directoryInfo;
      this.setDirectoryInfo({ ...Constants.directoryValue, vasList });
    } catch (failure) {
      // The subjects that are known will do.
      console.log('Error directory', failure);
    }
  }
}
