import { type ComponentType, createElement } from 'react';

type ScaledComponent = ComponentType<{ allowFontScaling?: boolean }>;

/**
 * Keeps texts from following the system's text size twice: the text styles apply a scaling of
 * their own. React 19 has no default properties for function components, so the two components
 * are wrapped in the module that everything reads them from; an `import` would give a copy of it.
 */
export function fixFontScale() {
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const toolkit = require('react-native') as Record<string, ScaledComponent>;
  for (const name of ['Text', 'TextInput']) {
    const Original = toolkit[name] as ScaledComponent;
    const Fixed = (props: object) => createElement(Original, { allowFontScaling: false, ...props });
    Object.defineProperty(toolkit, name, {
      configurable: true,
      value: Object.assign(Fixed, Original),
    });
  }
}
