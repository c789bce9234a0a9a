import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A large figure and what it counts. */
export function InfoBanner({ leftText, rightHeader }: { leftText: string; rightHeader: string }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI9]}>
      <AppText size={20} weight="semibold">
        {leftText}
      </AppText>
      <AppText weight="semibold" style={styles.label}>
        {rightHeader}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  label: { flexShrink: 1 },
});
