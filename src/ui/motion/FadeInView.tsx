import { type ReactNode, useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE_MS = 250;

interface FadeInViewProps {
  /** Whether the content is to be seen. */
  animate: boolean;
  style?: ViewStyle;
  children?: ReactNode;
}

/** Fades its content in and out; the content keeps its place while it is invisible. */
export function FadeInView({ animate, style, children }: FadeInViewProps) {
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withTiming(animate ? 1 : 0, { duration: FADE_MS }));
  }, [animate, opacity]);

  return (
    <Animated.View style={[style, fading]} aria-hidden={!animate}>
      {children}
    </Animated.View>
  );
}
