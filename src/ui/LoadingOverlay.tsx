import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Modal } from '@/platform/screen/topLayer';
import { useThemeStyles } from '@/ui/theme';

/** A quick answer arrives before the screen is seen to wait for it. */
const SHOWN_AFTER_MS = 250;
const FADE_MS = 150;

interface LoadingOverlayProps {
  shown: boolean;
  /** Only keeps presses away: a button shows the work already. */
  quiet?: boolean;
}

/** Covers the whole screen while something runs that must not be disturbed. */
export function LoadingOverlay({ shown, quiet = false }: LoadingOverlayProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Modal transparent statusBarTranslucent visible={shown} onRequestClose={() => undefined}>
      {!quiet && (
        <Animated.View
          entering={FadeIn.delay(SHOWN_AFTER_MS).duration(FADE_MS)}
          style={styles.scrim}
        >
          <View style={[styles.box, baseStyles.bgUI7]}>
            <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
          </View>
        </Animated.View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  box: { width: 84, height: 84, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
