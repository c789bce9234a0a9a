import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

/** Most screens are there before anybody sees them load. */
const SHOWN_AFTER_MS = 250;

export function ScreenLoading() {
  return (
    <Animated.View entering={FadeIn.delay(SHOWN_AFTER_MS)} style={styles.fill}>
      <ActivityIndicator accessibilityLabel="Loading" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
