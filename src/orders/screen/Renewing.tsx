import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useThemeStyles } from '@/ui/theme';

/** Quick answers show no spinner. */
const SHOWN_AFTER_MS = 250;
const FADE_MS = 150;

/** Covers outdated figures and buttons until the order is read again. */
export function Renewing() {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Animated.View
      entering={FadeIn.delay(SHOWN_AFTER_MS).duration(FADE_MS)}
      style={[StyleSheet.absoluteFill, styles.page]}
    >
      <View style={[StyleSheet.absoluteFill, baseStyles.background, styles.veil]} />
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  veil: { opacity: 0.75 },
});
