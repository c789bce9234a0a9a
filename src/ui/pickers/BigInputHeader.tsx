import { StyleSheet, Text } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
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
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <PressableScale hitSlop={8} handlePress={onPress} style={[styles.apply, baseStyles.buttonBlue]}>
      <Text style={[txtStyles.fs14SemiBold, txtStyles.txtUIWhite]}>
        {translate('ORDER_DETAILS.APPLY')}
      </Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  back: { marginStart: 16 },
  apply: { marginEnd: 16, paddingHorizontal: 14, paddingVertical: 5, borderRadius: 16 },
});
