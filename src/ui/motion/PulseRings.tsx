import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

// The longest delay of a timer.
const LONGEST_DELAY_MS = 2 ** 31 - 1;

const GROW_AND_FADE = {
  from: { transform: [{ scale: 0 }], opacity: 0.8 },
  to: { transform: [{ scale: 1 }], opacity: 0.2 },
};

export interface PulseAnimationProps {
  color: string;
  /** The width of a ring that has grown. */
  diameter: number;
  /** The length of one cycle in ms. */
  speed: number;
  /** The time between the starts of two rings in ms. */
  duration: number;
  numPulses: number;
  style?: StyleProp<ViewStyle>;
  pulseStyle?: StyleProp<ViewStyle>;
}

/** Rings that grow and fade without end. */
export default function PulseRings({
  color,
  diameter,
  speed,
  duration,
  numPulses,
  style,
  pulseStyle,
}: PulseAnimationProps) {
  const delays = Array.from({ length: numPulses }, (_, index) => index * duration);
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  return (
    <View style={[styles.container, { width: diameter }, style]}>
      {delays
        .filter((delay) => delay <= LONGEST_DELAY_MS)
        .map((delay) => (
          <Animated.View
            key={delay}
            style={[
              styles.ring,
              circle,
              { backgroundColor: color },
              {
                animationName: GROW_AND_FADE,
                animationDuration: speed,
                animationDelay: delay,
                animationIterationCount: 'infinite',
                animationTimingFunction: 'ease-in-out',
                animationFillMode: 'backwards',
              },
              pulseStyle,
            ]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: { position: 'absolute' },
});
