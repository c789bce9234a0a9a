import Animated, { cubicBezier } from 'react-native-reanimated';

/** How a pressed button moves: it goes a little too far and springs back. */
export const pressMotion = {
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: 200,
  transitionTimingFunction: ['ease', cubicBezier(0.3, 1.6, 0.6, 1)],
} as object;

/** Makes a component accept `pressMotion` in its style. */
export const withPressMotion = Animated.createAnimatedComponent;
