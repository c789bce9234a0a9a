import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useValue } from '@/core/live/useValue';
import { isCheckingLostReply } from '@/core/saving/sendOnceBlocking';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** It appears late, so that a quick answer shows no spinner. */
const FADE_IN = {
  animationName: { from: { opacity: 0 } },
  animationDelay: 250,
  animationDuration: 150,
  animationFillMode: 'backwards',
} as const;

/** Dims the screen around a spinner. */
export function LoadingScrim() {
  const { baseStyles, colors } = useThemeStyles();
  const isSearching = useValue(isCheckingLostReply);
  return (
    <Animated.View style={[styles.scrim, FADE_IN]}>
      <View style={[styles.box, baseStyles.bgUI7]}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
        {isSearching && (
          <AppText center aria-live="polite">
            No answer yet. We are checking whether it went through
          </AppText>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  box: { maxWidth: 280, padding: 24, gap: 16, borderRadius: 20, alignItems: 'center' },
});
