import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showProblem } from '@/core/failures/errorHandler';
import { uploadTargets } from '@/core/files/uploadTarget';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { FilesList } from '@/files/list/FilesList';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { InstructionsField } from './InstructionsField';
import { SaveStepButton } from './SaveStepButton';
import { sendStepEvent } from './stepTracking';

/** What the writer is to do, with the files for it. */
export function InstructionsStep({ step }: { step: OrderFormStep }) {
  const { model, fields, order } = useOrderForm();
  const [text, setText] = useState(fields.description ?? '');
  /** The customer has tried to save the step without instructions. */
  const [isMissed, setMissed] = useState(false);

  const save = () => {
    setMissed(!text);
    if (text) {
      model.saveStep('description', { description: text });
      return;
    }
    const message = translate('DRAFT_ORDER.INSTRUCTIONS_REQUIRED');
    sendStepEvent('of_error_instructions', step, { error_type: message, order });
    showProblem(message);
  };

  const header = (
    <View style={styles.header}>
      <InstructionsField
        text={text}
        placeholder={translate('DRAFT_ORDER.DETAILED_INSTRUCTIONS_PLACEHOLDER_NEW')}
        isInvalid={isMissed}
        newForm
        change={(written) => {
          setText(written);
          setMissed(false);
          // Instructions are long, so they are saved at once, without the button of the step.
          if (written) model.take({ description: written });
        }}
        opened={() => sendStepEvent('of_description', step, { order })}
      />
    </View>
  );

  return (
    <>
      <View style={styles.files}>
        <FilesList
          key={order?.id}
          order={order}
          filesListProps={order?.id ? Orders.getOrderFiles(order.id) : undefined}
          filesToSend={model.draft.files}
          filesObject={order?.id ? uploadTargets.customerFiles(order.id) : undefined}
          listHeader={header}
          newForm
          isForm
          orderFormStep
          multiSelect={false}
          showEmpty={false}
        />
      </View>
      <SaveStepButton
        noTopSpace
        values={() => (text ? { description: text } : undefined)}
        pressSave={save}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The list of files has side margins of its own.
  files: { marginHorizontal: -16 },
  header: { gap: 12, paddingHorizontal: 16 },
});
