import { StyleSheet, Text, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { variablesDark } from '@/ui/theme/colors';

/** Dark enough for white letters, in both themes. */
const FILLS = {
  green: themeColors.btnCompleteLight,
  yellow: variablesDark.warningPressed,
  grey: themeColors.lightUI2,
  red: themeColors.btnCancelLight,
  primary: themeColors.lightButtonPressed,
  crimson: themeColors.CrimsonDefault,
};

export type FileTone = keyof typeof FILLS;

/** A word about a file. */
export function FilesBadge({ text, tone }: { text: string; tone: FileTone }) {
  const { txtStyles } = useThemeStyles();
  return (
    <View style={[styles.badge, { backgroundColor: FILLS[tone] }]}>
      <Text numberOfLines={1} style={[txtStyles.fs12SemiBold, styles.text]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 1, paddingVertical: 1, paddingHorizontal: 10, borderRadius: 12 },
  text: { color: themeColors.white },
});
