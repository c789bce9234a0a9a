import { useEffect } from 'react';
import { showProblem } from '@/core/failures/errorHandler';
import { translate } from '@/core/texts';
import { useLeave } from '@/ui/navigation/useLeave';
import { StepPage } from '../kit/StepPage';
import { usePrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { useWizard } from '../model/useWizard';
import { sendWizardEvent } from '../model/wizardTracking';
import { DeadlineRows } from './DeadlineRows';
import { deadlineComplaint } from './pickedDeadline';

/** Changes the deadline of an order that is about to be placed. */
export default function EditDeadlineScreen() {
  const leave = useLeave();
  const step = useStep('deadline');
  const { deadline } = step.fields;
  const price = usePrice(step, { isValid: Boolean(deadline), withAddOns: true });

  // Going back without saving drops the new deadline.
  const { choices } = useWizard();
  useEffect(() => () => choices.next({}), [choices]);

  const save = async () => {
    const message = deadlineComplaint(deadline ?? undefined);
    if (step.isChanged) {
      const screen_name = 'Order Form Fifth Step';
      sendWizardEvent('of_deadline', { screen_name, order_id: step.order?.id });
    } else if (message) {
      showProblem(message);
      return;
    }
    if (await step.save()) leave();
  };

  return (
    <StepPage
      step={step}
      {...price}
      buttonText={translate('DRAFT_ORDER.SAVE_EDITS')}
      disabled={!deadline || price.isPricing}
      pressNext={save}
    >
      <DeadlineRows
        deadline={deadline}
        refusal={step.refused.deadline}
        change={(chosen) => step.change({ deadline: chosen })}
        isFirst={false}
        countsDays={false}
        screen_name="Order Edit Deadline Screen"
      />
    </StepPage>
  );
}
