export { baseStyle, type BaseStyles } from './base';
export { btnStyle } from './btnStyle';
export { themeColors } from './colors';
export { dimensions, isIphoneWithNotch } from './dimensions';
export { myDark, myDefault } from './navigationThemes';
export type { Palette } from './palette';
export { txtStyle } from './txtStyle';
export { useAppFonts } from './useAppFonts';
export { type ThemeStyles, useThemeStyles } from './useThemeStyles';
