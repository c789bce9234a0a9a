import { StyleSheet, View } from 'react-native';
import { isHtml } from '@/core/markup/tags';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { InstructionsField } from '@/order_form/steps/InstructionsField';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import type { Step } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardEvents';

const placeholder = translate('DRAFT_ORDER.DETAILED_INSTRUCTIONS_PLACEHOLDER');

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
  const isInvalid = isChecked && description.trim() === '';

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

  return (
    <View style={styles.fields}>
      <CaptionedField
        caption={`${translate('DRAFT_INSTRUCTION.TOPIC')}:`}
        field={{ value: topic, touched: isChecked, valid: topic.trim() !== '' }}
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
            placeholder={placeholder}
            isInvalid={isInvalid}
            openEditor={write}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16 },
  instructions: { gap: 8 },
});
