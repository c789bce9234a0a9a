import { StyleSheet, type TextStyle } from 'react-native';
import { darkPalette, lightPalette, type Palette } from './palette';

export type Styles = Record<string, TextStyle>;
type Group = (colors: Palette) => Styles;

/**
 * Named styles in groups. Returns a function that returns those of the dark or the light theme. A
 * group is built when a name is first looked for in it, because building all would delay the app's
 * start.
 */
export function themedStyles<Sheet extends object>(...groups: Group[]): (dark: boolean) => Sheet {
  const light = sheetOf(groups, lightPalette) as Sheet;
  const dark = sheetOf(groups, darkPalette) as Sheet;
  return (isDark) => (isDark ? dark : light);
}

function sheetOf(groups: Group[], colors: Palette): object {
  const built: Styles[] = [];
  const used = new Map<PropertyKey, TextStyle | undefined>();

  // `hasOwn`, because status words of the server are looked up too: "constructor" is no style.
  const find = (name: PropertyKey): TextStyle | undefined => {
    for (const [place, build] of groups.entries()) {
      const styles = (built[place] ??= build(colors));
      if (Object.hasOwn(styles, name)) return Reflect.get(styles, name);
    }
  };

  return new Proxy(
    {},
    {
      get(_sheet, name) {
        if (!used.has(name)) {
          const style = find(name);
          // In a browser, this writes the CSS rules of the style.
          if (style) StyleSheet.create({ style });
          used.set(name, style);
        }
        return used.get(name);
      },
    },
  );
}
