import * as ReactNative from 'react-native';
import { type ComponentType, createElement } from 'react';

/**
 * Keeps texts from following the system's text size twice: the text styles apply a scaling of
 * their own. React 19 has no default properties for function components, so the two components
 * are wrapped where every module reads them.
 */
export function fixFontScale() {
  for (const name of ['Text', 'TextInput'] as const) {
    const Original = ReactNative[name] as ComponentType<{ allowFontScaling?: boolean }>;
    const Fixed = (props: { allowFontScaling?: boolean }) =>
      createElement(Original, { allowFontScaling: false, ...props });
    Object.defineProperty(ReactNative, name, { configurable: true, value: Object.assign(Fixed, Original) });
  }
}
