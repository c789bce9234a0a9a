/** How a pressed button moves: it goes a little too far and springs back. */
export const pressMotion = {
  transitionProperty: 'opacity, transform',
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease, cubic-bezier(0.3, 1.6, 0.6, 1)',
} as object;

/** Makes a component accept `pressMotion` in its style. In a browser every component does. */
export const withPressMotion = <Component>(component: Component) => component;
