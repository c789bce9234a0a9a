import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { InstructionsField } from '@/orderForm/steps/InstructionsField';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import { FieldError } from '@/ui/input/FieldError';
import type { Step } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardTracking';

interface TopicAndInstructionsProps {
  step: Step;
  screen_name: string;
  /** Marks what is still empty. */
  isChecked: boolean;
}

/** What the paper is to say; the instructions are written on a page of their own. */
export function TopicAndInstructions({ step, screen_name, isChecked }: TopicAndInstructionsProps) {
  const topic = step.fields.topic ?? '';
  const description = step.fields.description ?? '';
  const { refused } = step;
  const isInvalid = Boolean(refused.description) || (isChecked && description.trim() === '');

  return (
    <View style={styles.fields}>
      <CaptionedField
        caption={`${translate('DRAFT_INSTRUCTION.TOPIC')}:`}
        field={{
          value: topic,
          touched: isChecked || Boolean(refused.topic),
          valid: !refused.topic && topic.trim() !== '',
          errors: refused.topic,
        }}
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
          isInvalid={isInvalid}
        />
        <View style={styles.instructions}>
          <InstructionsField
            text={description}
            placeholder={translate('DRAFT_ORDER.DETAILED_INSTRUCTIONS_PLACEHOLDER')}
            isInvalid={isInvalid}
            change={(written) => step.change({ description: written })}
          />
          {refused.description && <FieldError formInput text={refused.description} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16 },
  instructions: { gap: 8 },
});
