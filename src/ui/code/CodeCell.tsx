import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const blinking = {
  animationName: css.keyframes({ '50%': { opacity: 1 }, '51%': { opacity: 0 } }),
  animationDuration: '1s',
  animationIterationCount: 'infinite',
} as const;

interface CodeCellProps {
  digit?: string;
  isFocused: boolean;
  isWrong: boolean;
}

export function CodeCell({ digit, isFocused, isWrong }: CodeCellProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View
      aria-hidden
      style={[
        baseStyles.cell,
        styles.cell,
        isFocused && baseStyles.focusCell,
        isWrong && baseStyles.focusCellError,
      ]}
    >
      {isFocused ? (
        <Animated.View style={[styles.cursor, { backgroundColor: colors.primary }, blinking]} />
      ) : (
        <AppText size={20} weight="semibold">
          {digit}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flexShrink: 1 },
  cursor: { width: 2, height: 22, borderRadius: 1 },
});
