import { View } from 'react-native';
import type { QuantityTypeKey } from '@/core/records/directory';
import { PressableScale } from '@/ui/button/PressableScale';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';
import { stepStyles } from './stepStyles';

interface HeaderInfoProps {
  data: OrderFormStep;
  /** Opens the explanation of the step. */
  onPress?: () => void;
  typeCheck?: QuantityTypeKey | null;
  /** The heading of the second part of Sources & Style. */
  styleFlag?: boolean;
}

/** The heading of an open step. */
export function HeaderInfo({ data, onPress, typeCheck, styleFlag = false }: HeaderInfoProps) {
  const { colors } = useThemeStyles();
  const name = data.title === 'Topic' ? "Assignment's topic or name" : data.title;
  const isExplained =
    Boolean(data.info?.length) && (data.flag !== 'quantity' || typeCheck === 'problems');
  return (
    <View style={stepStyles.header}>
      <AppText heading size={16} weight="semibold" style={{ flex: 1 }}>
        {styleFlag ? data.titleStyle : name}
      </AppText>
      {isExplained && (
        <PressableScale accessibilityLabel={`About ${name}`} hitSlop={12} handlePress={onPress}>
          <InfoCircleIcon size={20} color={colors.ui2} />
        </PressableScale>
      )}
    </View>
  );
}
