import { StyleSheet, View } from 'react-native';
import { PulseAnimation } from '@/ui/motion/PulseAnimation';
import { useThemeStyles } from '@/ui/theme';

const RING_WIDTH = 16;
const RING_MS = 1500;

/** Stands before an order with something new. */
export function UnreadDot() {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View role="img" aria-label="New" style={styles.place}>
      <PulseAnimation
        color={colors.purple}
        numPulses={1}
        diameter={RING_WIDTH}
        speed={RING_MS}
        duration={0}
        style={styles.ring}
      />
      <View style={baseStyles.badgeOrderCard} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    width: RING_WIDTH,
    height: RING_WIDTH,
    marginStart: -4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { position: 'absolute', top: 0, bottom: 0 },
});
