import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useThemeStyles } from '@/ui/theme';

/** Most screens are there before anybody sees them load. */
const SHOWN_AFTER_MS = 250;

/** Stands in the place of a screen whose code or content is on its way. */
export function ScreenLoading() {
  const { colors } = useThemeStyles();
  return (
    <Animated.View entering={FadeIn.delay(SHOWN_AFTER_MS)} style={styles.fill}>
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
