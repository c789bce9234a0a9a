/*
 * Shows the panel of the open step: a header, the editor that fits the step's flag and, where the
 * step has info, a sheet with it. The editors report through setValue with the step's index, the
 * step itself and the new values; some get all the props and do so themselves, others get a narrow
 * callback that is wired up here. The instructions have a wrapper of their own, because an empty
 * text must be refused before it reaches the form.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import { translate } from '@/core/texts';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import { DeadlineStep } from '../deadline/DeadlineStep';
import type { StepEditorInputs } from '../model/stepInputs';
import { OrderFormAssignmentSize } from '../size/OrderFormAssignmentSize';
import { DirectoryStep } from './DirectoryStep';
import { HeaderInfo } from './HeaderInfo';
import { InfoSheet } from './InfoSheet';
import { InstructionsStep } from './InstructionsStep';
import { NewVasStep } from './NewVasStep';
import { OrderVisibility } from './OrderVisibility';
import { SourcesStep } from './SourcesStep';
import { sendStepEvent } from './stepEvents';
import { stepStyles } from './stepStyles';
import { TopicStep } from './TopicStep';

/** The editor of the open step. */
export function FormTabCard(props: StepEditorInputs) {
  const { baseStyles } = useThemeStyles();
  // Stays null for a step without info, as the sheet is then not mounted; a press in the header
  // does nothing in that case.
  const info = useRef<SheetHandle>(null);
  const { data, assignmentTypeCheck } = props;
  return (
    <View style={[stepStyles.panel, baseStyles.bgUI7]}>
      <HeaderInfo
        data={data}
        typeCheck={assignmentTypeCheck?.quantity_type_key}
        onPress={() => info.current?.present()}
      />
      <Editor {...props} />
      {data.info && (
        <InfoSheet sheetRef={info} info={data.info} hasBullets={data.flag === 'service'} />
      )}
    </View>
  );
}

/**
 * Maps the step's flag to its editor. The size editor knows nothing of steps, so its stored values
 * are unwrapped here, and the one object it saves sets quantity, words, spacing and, for paged
 * types, the size type together.
 */
function Editor(props: StepEditorInputs) {
  const { data, index, order, assignmentType, assignmentTypeCheck, setValue } = props;
  switch (data.flag) {
    case 'quantity':
      return (
        <OrderFormAssignmentSize
          directorySpaces={data.directoryTypes}
          size={{
            pages: data.quantity?.value,
            words: data.words_count?.value,
            space: data.space?.value,
            size_type: data.size_type?.value,
          }}
          assignmentType={assignmentType?.title}
          assignmentTypeCheck={assignmentTypeCheck}
          savePress={(size) => setValue(index, data, size)}
        />
      );
    case 'deadline':
      return <DeadlineStep {...props} />;
    case 'new_vas_features':
      return (
        <NewVasStep
          data={data}
          order={order}
          updateVas={(values) => setValue(index, data, values)}
        />
      );
    case 'topic':
      return <TopicStep {...props} />;
    case 'description':
      return <Instructions {...props} />;
    case 'number_of_sources':
      return <SourcesStep {...props} />;
    case 'is_private':
      return (
        <OrderVisibility
          data={data}
          order={order}
          pressSave={(is_private) => {
            // The event is sent before the save, with data still holding the step as it was before
            // this choice.
            const click_text = is_private ? 'Private order' : 'Open order';
            sendStepEvent('of_visibility', data, { click_text, order });
            setValue(index, data, { is_private });
          }}
        />
      );
    // Its card opens a sheet of its own.
    case 'promocode':
      return null;
    default:
      // DirectoryStep accepts just the five flags that it has event names for, so a step of
      // another kind needs a case of its own above.
      return <DirectoryStep {...props} flag={data.flag} />;
  }
}

/**
 * Keeps the submit flag that InstructionsStep reads and can also set itself, and stands between
 * its save and the form.
 */
function Instructions({ data, index, order, setValue }: StepEditorInputs) {
  const [submit, setSubmit] = useState(false);
  const saveInstructions = (description: string) => {
    // True after an attempt with empty text and false again once there is text, so the flag tells
    // the editor that the last save was refused.
    setSubmit(!description);
    if (description) {
      setValue(index, data, { description });
      return;
    }
    // The same translated message goes into the event and to the customer through handleError;
    // setValue is not called, so the stored description stays as it was.
    const message = translate('DRAFT_ORDER.INSTRUCTIONS_REQUIRED');
    sendStepEvent('of_error_instructions', data, { error_type: message, order });
    handleError({ message });
  };
  return (
    <InstructionsStep
      data={data}
      order={order}
      submit={submit}
      setSubmit={setSubmit}
      pressSave={saveInstructions}
    />
  );
}
