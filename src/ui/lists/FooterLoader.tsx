import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { themeColors } from '@/ui/theme';

/** The foot of a paged list while it loads its next page. */
export function FooterLoader() {
  return (
    <View style={styles.footer}>
      <ActivityIndicator
        size="small"
        color={themeColors.primary}
        accessibilityLabel="Loading more"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { width: '100%', height: 50, marginVertical: 20, padding: 20, justifyContent: 'center' },
});
