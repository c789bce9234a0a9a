import type { Theme } from '@react-navigation/native';
import { themeColors } from './colors';
import { fonts } from './fonts';

const shared = {
  primary: themeColors.primaryHovered,
  border: 'rgb(199, 199, 204)',
  notification: 'rgb(255, 69, 58)',
};
const themeFonts = {
  regular: fonts.Regular,
  medium: fonts.Regular,
  bold: fonts.SemiBold,
  heavy: fonts.Bold,
};

export const darkTheme: Theme = {
  dark: true,
  colors: {
    ...shared,
    background: themeColors.darkUI9,
    card: themeColors.darkUI7,
    text: themeColors.darkUI1,
  },
  fonts: themeFonts,
};

export const lightTheme: Theme = {
  dark: false,
  colors: {
    ...shared,
    background: themeColors.lightUI9,
    card: themeColors.lightUI7,
    text: themeColors.lightUI1,
  },
  fonts: themeFonts,
};
