import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Stands above the oldest message that the user has not read. */
export function UnreadLine() {
  const { baseStyles } = useThemeStyles();
  const line = [baseStyles.newMessageLine, styles.line];
  return (
    <View style={styles.row}>
      <View style={line} />
      <AppText size={12} tone="purple">
        New
      </AppText>
      <View style={line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 8,
    marginHorizontal: 12,
  },
  line: { flex: 1 },
});
