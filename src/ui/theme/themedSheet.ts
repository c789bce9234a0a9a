import { darkPalette, lightPalette, type Palette } from './palette';

/** Builds a style sheet once for each theme; what it returns chooses one by the dark flag. */
export function themedSheet<Sheet>(build: (colors: Palette) => Sheet): (dark: boolean) => Sheet {
  const light = build(lightPalette);
  const dark = build(darkPalette);
  return (isDark) => (isDark ? dark : light);
}
