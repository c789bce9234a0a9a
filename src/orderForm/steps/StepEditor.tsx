import { useRef } from 'react';
import { View } from 'react-native';
import { FieldError } from '@/ui/input/FieldError';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import { DeadlineStep } from '../deadline/DeadlineStep';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { SizeStep } from '../size/SizeStep';
import { AddOnsStep } from './AddOnsStep';
import { DirectoryStep } from './DirectoryStep';
import { InfoSheet } from './InfoSheet';
import { InstructionsStep } from './InstructionsStep';
import { SourcesStep } from './SourcesStep';
import { StepHeading } from './StepHeading';
import { stepStyles } from './stepStyles';
import { TopicStep } from './TopicStep';
import { VisibilityStep } from './VisibilityStep';

interface StepEditorProps {
  step: OrderFormStep;
  /** Why the server does not take what the step holds. */
  refusal?: string;
}

/** The editor of the open step. */
export function StepEditor({ step, refusal }: StepEditorProps) {
  const { baseStyles } = useThemeStyles();
  const { assignmentTypeCheck } = useOrderForm();
  const info = useRef<SheetHandle>(null);
  return (
    <View style={[stepStyles.panel, baseStyles.bgUI7]}>
      <StepHeading
        step={step}
        typeCheck={assignmentTypeCheck?.quantity_type_key}
        onPress={() => info.current?.present()}
      />
      {refusal && <FieldError formInput text={refusal} />}
      <Editor step={step} />
      {step.info && (
        <InfoSheet sheetRef={info} info={step.info} hasBullets={step.flag === 'service'} />
      )}
    </View>
  );
}

function Editor({ step }: { step: OrderFormStep }) {
  switch (step.flag) {
    case 'quantity':
      return <SizeStep />;
    case 'deadline':
      return <DeadlineStep step={step} />;
    case 'new_vas_features':
      return <AddOnsStep />;
    case 'topic':
      return <TopicStep step={step} />;
    case 'description':
      return <InstructionsStep step={step} />;
    case 'number_of_sources':
      return <SourcesStep step={step} />;
    case 'is_private':
      return <VisibilityStep step={step} />;
    // Its card opens a sheet of its own.
    case 'promocode':
      return null;
    default:
      return <DirectoryStep step={step} flag={step.flag} />;
  }
}
