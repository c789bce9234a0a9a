import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { themeColors } from '@/ui/theme';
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

/** A coloured label on a file's card. */
export function FilesBadge({ text, tone }: { text: string; tone: FileTone }) {
  return (
    <View style={[styles.badge, { backgroundColor: FILLS[tone] }]}>
      <AppText size={12} weight="semibold" tone="inherit" lines={1} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 1, paddingVertical: 1, paddingHorizontal: 10, borderRadius: 12 },
  text: { color: themeColors.white },
});
