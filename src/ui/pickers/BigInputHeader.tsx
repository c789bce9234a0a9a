import { StyleSheet, Text } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgComponent, svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';

interface HeaderButtonProps {
  onPress: () => void;
}

export function BackButton({ onPress }: HeaderButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel="Go back"
      hitSlop={8}
      handlePress={onPress}
      style={[styles.back, baseStyles.bgUI8]}
    >
      <SvgComponent url={svgList.instructionBack} color={colors.ui1} />
    </PressableScale>
  );
}

export function ApplyButton({ onPress }: HeaderButtonProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <PressableScale
      hitSlop={8}
      handlePress={onPress}
      style={[styles.apply, baseStyles.buttonBlue]}
    >
      <Text allowFontScaling={false} style={[txtStyles.fs14SemiBold, txtStyles.txtUIWhite]}>
        {translate('ORDER_DETAILS.APPLY')}
      </Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  back: {
    width: 32,
    height: 32,
    marginStart: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  apply: { marginEnd: 16, paddingHorizontal: 14, paddingVertical: 5, borderRadius: 16 },
});
