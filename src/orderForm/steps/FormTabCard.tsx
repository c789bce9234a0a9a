import { useRef } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import { DeadlineStep } from '../deadline/DeadlineStep';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { OrderFormAssignmentSize } from '../size/OrderFormAssignmentSize';
import { DirectoryStep } from './DirectoryStep';
import { HeaderInfo } from './HeaderInfo';
import { InfoSheet } from './InfoSheet';
import { InstructionsStep } from './InstructionsStep';
import { NewVasStep } from './NewVasStep';
import { OrderVisibility } from './OrderVisibility';
import { SourcesStep } from './SourcesStep';
import { stepStyles } from './stepStyles';
import { TopicStep } from './TopicStep';

/** The editor of the open step. */
export function FormTabCard({ step }: { step: OrderFormStep }) {
  const { baseStyles } = useThemeStyles();
  const { assignmentTypeCheck } = useOrderForm();
  const info = useRef<SheetHandle>(null);
  return (
    <View style={[stepStyles.panel, baseStyles.bgUI7]}>
      <HeaderInfo
        step={step}
        typeCheck={assignmentTypeCheck?.quantity_type_key}
        onPress={() => info.current?.present()}
      />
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
      return <OrderFormAssignmentSize />;
    case 'deadline':
      return <DeadlineStep step={step} />;
    case 'new_vas_features':
      return <NewVasStep />;
    case 'topic':
      return <TopicStep step={step} />;
    case 'description':
      return <InstructionsStep step={step} />;
    case 'number_of_sources':
      return <SourcesStep step={step} />;
    case 'is_private':
      return <OrderVisibility step={step} />;
    // Its card opens a sheet of its own.
    case 'promocode':
      return null;
    default:
      return <DirectoryStep step={step} flag={step.flag} />;
  }
}
