import { useRef } from 'react';
import { showProblem } from '@/core/failures/errorHandler';
import { translate } from '@/core/texts';
import { STEP_INFO } from '@/orderForm/model/stepTexts';
import { InfoSheet } from '@/orderForm/steps/InfoSheet';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { StepPage } from '../kit/StepPage';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { usePrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { useWizard } from '../model/useWizard';
import { sendWizardEvent } from '../model/wizardTracking';
import { DeadlineRows } from './DeadlineRows';
import { deadlineComplaint } from './pickedDeadline';

const screen_name = 'Order First Screen';

interface DeadlineStepProps {
  next: 'SecondStepRequir' | 'RequirementsScreen';
  /** The older step has no explanation and reports less to analytics. */
  isOlder?: boolean;
}

/** When the paper has to be there. */
export function DeadlineStep({ next, isOlder = false }: DeadlineStepProps) {
  const { draft } = useWizard();
  const open = useOpen();
  const step = useStep('deadline');
  const info = useRef<SheetHandle>(null);
  const { deadline } = step.fields;
  const price = usePrice(step, { isValid: Boolean(deadline), withAddOns: isOlder });
  useScreenView(isOlder ? undefined : screen_name);

  const pressNext = async () => {
    const message = deadlineComplaint(deadline ?? undefined);
    if (draft.id && deadline === step.order?.deadline && message) {
      showProblem(message);
      return;
    }
    if (!isOlder) sendWizardEvent('of_next_step_1', { screen_name });
    if (await step.save()) open(next);
  };

  return (
    <StepPage
      step={step}
      progress={1.5}
      title={translate('DRAFT_ORDER.SELECT_DEADLINE')}
      explain={isOlder ? undefined : () => info.current?.present()}
      {...price}
      disabled={!deadline}
      pressNext={pressNext}
    >
      <DeadlineRows
        deadline={deadline}
        refusal={step.refused.deadline}
        change={(chosen) => step.change({ deadline: chosen })}
        isFirst={!isOlder}
        countsDays
        screen_name={screen_name}
      />
      <InfoSheet sheetRef={info} info={['Your deadline:', STEP_INFO.deadline[1] ?? '']} />
    </StepPage>
  );
}
