import Animated, { cubicBezier } from 'react-native-reanimated';

/** The press of a button springs a little over its mark. */
export const pressMotion = {
  transitionProperty: ['opacity', 'transform'],
  transitionDuration: 200,
  transitionTimingFunction: ['ease', cubicBezier(0.3, 1.6, 0.6, 1)],
} as object;

/** Lets a component take that style. */
export const withPressMotion = Animated.createAnimatedComponent;
