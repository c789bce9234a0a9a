/** The press of a button springs a little over its mark. In a browser a plain style does it. */
export const pressMotion = {
  transitionProperty: 'opacity, transform',
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease, cubic-bezier(0.3, 1.6, 0.6, 1)',
} as object;

/** Lets a component take that style. */
export const withPressMotion = <Component>(component: Component) => component;
