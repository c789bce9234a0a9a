import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { uploadTargets } from '@/core/files/uploadTarget';
import { isHtml } from '@/core/markup/tags';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { cleanText } from '@/core/orders/cleanText';
import { translate } from '@/core/texts';
import { OrderDraftFiles } from '@/files/list/OrderDraftFiles';
import { InstructionsField } from '@/order_form/steps/InstructionsField';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import { useThemeStyles } from '@/ui/theme';
import { leaveStep } from '../kit/leaveStep';
import { StepPage } from '../kit/StepPage';
import { useFreshDraft } from '../kit/useFreshDraft';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { usePrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { sendWizardEvent, userStatus } from '../model/wizardEvents';

const screen_name = 'Order Fourth Screen';
const placeholder = translate('DRAFT_ORDER.DETAILED_INSTRUCTIONS_PLACEHOLDER');

/** Says what is missing; nothing when both texts are there. */
function complaint(hasTopic: boolean, hasInstructions: boolean) {
  if (!hasTopic && !hasInstructions) return 'Please fill in the required fields.';
  if (!hasTopic) return translate('DRAFT_INSTRUCTION.TOPIC_ERROR_REQ');
  return hasInstructions ? undefined : translate('DRAFT_ORDER.INSTRUCTIONS_REQUIRED');
}

/** What the writer is to do, in words and files. */
export default function OrderDetailsScreen() {
  const { baseStyles } = useThemeStyles();
  const open = useOpen();
  const step = useStep();
  const [isMissed, setMissed] = useState(false);
  const topic = step.fields.topic ?? '';
  const description = step.fields.description ?? '';
  const hasTopic = topic.trim() !== '';
  const hasInstructions = description.trim() !== '';
  const price = usePrice({ ...step, isChanged: false });
  useScreenView(screen_name);
  useFreshDraft({ isQuiet: true });

  const save = () => step.save({ topic, description: cleanText(description) });

  const pressNext = async () => {
    const message = complaint(hasTopic, hasInstructions);
    if (message) {
      setMissed(true);
      handleError({ message });
      return;
    }
    sendWizardEvent('of_next_step_4', {
      screen_name: 'Order Form Fourth Screen',
      order_id: step.order?.id,
      user_status: userStatus(),
    });
    if (!(await save())) return;
    const isAsked = Constants.settingsValue?.available_private_order;
    open(isAsked ? 'FourthStepMain' : 'FifthStepMain');
  };

  const write = () =>
    navigate('BigInput', {
      input: {
        key: 'instructions',
        title: translate('DRAFT_ORDER.INSTRUCTIONS'),
        placeholder,
        multiline: false,
        value: description,
      },
      isHtml: isHtml(description),
      orderCreateFlag: true,
      onInputChange: (_field, written) => step.change({ description: written }),
    });

  const header = (
    <View style={styles.header}>
      <CaptionedField
        caption={`${translate('DRAFT_INSTRUCTION.TOPIC')}:`}
        field={{ value: topic, touched: isMissed, valid: hasTopic }}
        placeholder={translate('DRAFT_INSTRUCTION.TOPIC_PLACEHOLDER')}
        autoCapitalize="sentences"
        onChangeText={(text) => step.change({ topic: text })}
        onBlur={() => {
          if (topic) sendWizardEvent('of_topic', { screen_name });
        }}
      />
      <View>
        <FieldCaption
          text={`${translate('DRAFT_INSTRUCTION.INSTRUCTIONS')}:`}
          isInvalid={isMissed && !hasInstructions}
        />
        <View style={styles.instructions}>
          <InstructionsField
            text={description}
            placeholder={placeholder}
            isInvalid={isMissed && !hasInstructions}
            openEditor={write}
          />
        </View>
      </View>
    </View>
  );

  const id = step.order?.id;
  return (
    <StepPage
      step={step}
      progress={74}
      title={translate('DRAFT_ORDER.PROVIDE_TOPIC')}
      goHome={() => leaveStep(step.isChanged, save)}
      {...price}
      pressNext={pressNext}
    >
      {id !== undefined && (
        <View style={[styles.card, baseStyles.bgUI7]}>
          <OrderDraftFiles
            order={step.order}
            filesListProps={Orders.getOrderFiles(id)}
            filesObject={uploadTargets.customerFiles(id)}
            listHeader={header}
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
  header: { gap: 16, paddingHorizontal: 16 },
  instructions: { gap: 8 },
});
