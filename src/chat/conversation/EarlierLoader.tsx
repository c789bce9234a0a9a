import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** Above the oldest message while the server has earlier ones. */
export function EarlierLoader() {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.place}>
      <ActivityIndicator
        size="small"
        color={colors.primary}
        accessibilityLabel="Loading earlier messages"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 48, alignItems: 'center', justifyContent: 'center' },
});
