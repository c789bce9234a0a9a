import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface HeaderButtonProps {
  onPress: () => void;
}

export function BackButton({ onPress }: HeaderButtonProps) {
  return (
    <SquareButton
      icon={svgList.instructionBack}
      label="Go back"
      pressed={onPress}
      style={styles.back}
    />
  );
}

export function ApplyButton({ onPress }: HeaderButtonProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <PressableScale hitSlop={8} handlePress={onPress} style={[styles.apply, baseStyles.buttonBlue]}>
      <AppText tone="onButton">{translate('ORDER_DETAILS.APPLY')}</AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  back: { marginStart: 16 },
  apply: { marginEnd: 16, paddingHorizontal: 14, paddingVertical: 5, borderRadius: 16 },
});
