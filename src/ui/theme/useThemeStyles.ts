import { useTheme } from '@react-navigation/native';
import { baseStyle } from './base';
import { btnStyle } from './btnStyle';
import { darkPalette, lightPalette } from './palette';
import { txtStyle } from './txtStyle';

/** The named styles and the colours of the theme that the navigation container shows. */
export function useThemeStyles() {
  const { dark } = useTheme();
  return {
    baseStyles: baseStyle(dark),
    txtStyles: txtStyle(dark),
    btnStyles: btnStyle(dark),
    colors: dark ? darkPalette : lightPalette,
    dark,
  };
}

export type ThemeStyles = ReturnType<typeof useThemeStyles>;
