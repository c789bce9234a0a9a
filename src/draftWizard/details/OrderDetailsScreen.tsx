import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { showProblem } from '@/core/failures/errorHandler';
import { outdatedErrors } from '@/core/failures/flash';
import { uploadTargets } from '@/core/files/uploadTarget';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { FilesList } from '@/files/list/FilesList';
import { useThemeStyles } from '@/ui/theme';
import { leaveStep } from '../kit/leaveStep';
import { StepPage } from '../kit/StepPage';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { savedPrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { sendWizardEvent, userStatus } from '../model/wizardTracking';
import { TopicAndInstructions } from './TopicAndInstructions';

const screen_name = 'Order Fourth Screen';

/** Says what is missing; nothing when both texts are there. */
function complaint(topic: string, instructions: string) {
  const [hasTopic, hasInstructions] = [topic.trim() !== '', instructions.trim() !== ''];
  if (!hasTopic && !hasInstructions) return 'Please fill in the required fields.';
  if (!hasTopic) return translate('DRAFT_INSTRUCTION.TOPIC_ERROR_REQ');
  return hasInstructions ? undefined : translate('DRAFT_ORDER.INSTRUCTIONS_REQUIRED');
}

/** What the writer is to do, in words and files. */
export default function OrderDetailsScreen() {
  const { baseStyles } = useThemeStyles();
  const open = useOpen();
  const step = useStep('topic', 'description');
  const [isMissed, setMissed] = useState(false);
  const topic = step.fields.topic ?? '';
  const description = step.fields.description ?? '';
  const message = complaint(topic, description);
  // Removes the message about a missing text once the text is typed.
  useEffect(() => () => outdatedErrors.next(message ?? ''), [message]);
  useScreenView(screen_name);

  const pressNext = async () => {
    if (message) {
      setMissed(true);
      showProblem(message);
      return;
    }
    sendWizardEvent('of_next_step_4', {
      screen_name: 'Order Form Fourth Screen',
      order_id: step.order?.id,
      user_status: userStatus(),
    });
    if (!(await step.save())) return;
    const isAsked = Constants.settingsValue?.available_private_order;
    open(isAsked ? 'FourthStepMain' : 'FifthStepMain');
  };

  const id = step.order?.id;
  return (
    <StepPage
      step={step}
      progress={74}
      title={translate('DRAFT_ORDER.PROVIDE_TOPIC')}
      goHome={() => leaveStep(step)}
      finalPrice={savedPrice(step.order)}
      pressNext={pressNext}
    >
      {id !== undefined && (
        <View style={[styles.card, baseStyles.bgUI7]}>
          <FilesList
            order={step.order}
            filesListProps={Orders.getOrderFiles(id)}
            filesObject={uploadTargets.customerFiles(id)}
            listHeader={
              <TopicAndInstructions step={step} screen_name={screen_name} isChecked={isMissed} />
            }
            newForm
            isForm
            orderFormStep
            multiSelect={false}
            showEmpty={false}
          />
        </View>
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16, paddingVertical: 16, borderRadius: 12 },
});
