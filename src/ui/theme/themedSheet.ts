import { StyleSheet, type TextStyle } from 'react-native';
import { darkPalette, lightPalette, type Palette } from './palette';

export type Styles = Record<string, TextStyle>;
type Group = (colors: Palette) => Styles;

/**
 * Named styles in groups, for each theme; what it returns chooses the theme by the dark flag. The
 * app's start would wait long for all of them, so a group is built when a name is looked for in it.
 */
export function themedSheet<Sheet extends object>(...groups: Group[]): (dark: boolean) => Sheet {
  const light = sheetOf(groups, lightPalette) as Sheet;
  const dark = sheetOf(groups, darkPalette) as Sheet;
  return (isDark) => (isDark ? dark : light);
}

function sheetOf(groups: Group[], colors: Palette): object {
  const built: Styles[] = [];
  const used = new Map<PropertyKey, TextStyle | undefined>();

  // Status words of the server are looked up too, so that "constructor" is no style either.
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
          // A browser writes the rules of a style that is registered.
          if (style) StyleSheet.create({ style });
          used.set(name, style);
        }
        return used.get(name);
      },
    },
  );
}
