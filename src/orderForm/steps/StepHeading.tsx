import { View } from 'react-native';
import type { QuantityTypeKey } from '@/core/records/directory';
import { PressableScale } from '@/ui/button/PressableScale';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';
import { stepStyles } from './stepStyles';

interface StepHeadingProps {
  step: OrderFormStep;
  /** Opens the explanation of the step. */
  onPress?: () => void;
  typeCheck?: QuantityTypeKey | null;
}

export function StepHeading({ step, onPress, typeCheck }: StepHeadingProps) {
  const { colors } = useThemeStyles();
  const name = step.title === 'Topic' ? "Assignment's topic or name" : step.title;
  const isExplained =
    Boolean(step.info?.length) && (step.flag !== 'quantity' || typeCheck === 'problems');
  return (
    <View style={stepStyles.header}>
      <AppText heading size={16} weight="semibold" style={{ flex: 1 }}>
        {name}
      </AppText>
      {isExplained && (
        <PressableScale accessibilityLabel={`About ${name}`} hitSlop={12} handlePress={onPress}>
          <InfoCircleIcon size={20} color={colors.ui2} />
        </PressableScale>
      )}
    </View>
  );
}
