import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { RemoteBanner } from '@/core/settings/remoteConfigDefaults';
import { InfoBanner } from './InfoBanner';

const SLIDE_MS = 200;

/** A banner that rises from below, and again whenever another takes its place. */
export function AnimatedBanner({ currentBanner }: { currentBanner: RemoteBanner }) {
  const { height } = useWindowDimensions();
  const still = useReducedMotion();
  const offset = useSharedValue(height);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    offset.set(still ? 0 : height);
    offset.set(withTiming(0, { duration: SLIDE_MS }));
  }, [currentBanner, height, still, offset]);

  return (
    <Animated.View style={sliding}>
      <InfoBanner leftText={currentBanner.score} rightHeader={currentBanner.title} />
    </Animated.View>
  );
}
