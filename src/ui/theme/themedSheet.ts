import { StyleSheet, type TextStyle } from 'react-native';
import { darkPalette, lightPalette, type Palette } from './palette';

export type Styles = Record<string, TextStyle>;

/** Builds a sheet when a theme first needs it, and once; what it returns chooses one of them by the dark flag. */
export function themedSheet<Sheet extends Styles>(
  build: (colors: Palette) => Sheet,
): (dark: boolean) => Sheet {
  let light: Sheet | undefined;
  let dark: Sheet | undefined;
  return (isDark) =>
    isDark
      ? (dark ??= registerOnUse(build(darkPalette)))
      : (light ??= registerOnUse(build(lightPalette)));
}

const registered = new WeakSet<TextStyle>();

/** A browser writes rules for a style that is registered; for all of them that delays the start. */
function registerOnUse<Sheet extends Styles>(styles: Sheet): Sheet {
  return new Proxy(styles, {
    get(_sheet, name) {
      // Status words of the server are looked up too, so that "constructor" is no style either.
      if (!Object.hasOwn(styles, name)) return undefined;
      const style: TextStyle = Reflect.get(styles, name);
      if (!registered.has(style)) {
        StyleSheet.create({ style });
        registered.add(style);
      }
      return style;
    },
  });
}
