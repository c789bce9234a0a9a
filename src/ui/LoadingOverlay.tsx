import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Modal } from '@/platform/screen/topLayer';
import { useThemeStyles } from '@/ui/theme';

/** A quick answer arrives before the screen is seen to wait for it. */
const FADE_IN = {
  animationName: { from: { opacity: 0 } },
  animationDelay: 250,
  animationDuration: 150,
  animationFillMode: 'backwards',
} as const;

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
        <Animated.View style={[styles.scrim, FADE_IN]}>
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
