import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useTheme } from '@react-navigation/native';
import { darkTheme, lightTheme, themeColors } from '@/ui/theme';

export const tabBarOptions = { tabIconSize: 24, darkTheme, lightTheme } as const;

const shared: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  tabBarStyle: { borderTopWidth: 0 },
  // On a wide screen the labels would stand beside the icons and be cut.
  tabBarLabelPosition: 'below-icon',
  // The bar keeps its height, and would cut larger letters.
  tabBarAllowFontScaling: false,
  // On a narrow phone the longest label needs the whole width of its tab.
  tabBarLabelStyle: { marginHorizontal: -5, maxWidth: 72 },
};

const BADGE_TOP = -6;

// The badge begins at the icon's corner and grows to the right, because the navigator would cut
// "99+" to the icon's width. Its border has the color of the bar, to set it off from the icon.
const badge = {
  start: 16,
  end: undefined,
  marginEnd: -32,
  minWidth: 18,
  maxWidth: 44,
  height: 18,
  borderWidth: 2,
  borderRadius: 9,
  color: themeColors.white,
  fontSize: 10,
  lineHeight: 14,
  textAlign: 'center',
} as const;

const bottomOptions: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryLight,
  tabBarInactiveTintColor: themeColors.lightUI1,
  tabBarBadgeStyle: {
    ...badge,
    top: BADGE_TOP,
    backgroundColor: themeColors.purpleLight,
    borderColor: lightTheme.colors.card,
  },
};

const bottomOptionsDark: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryDark,
  tabBarInactiveTintColor: themeColors.darkUI1,
  tabBarBadgeStyle: {
    ...badge,
    top: BADGE_TOP + 1,
    backgroundColor: themeColors.purpleDark,
    borderColor: darkTheme.colors.card,
  },
};

/** The look of the tab bar in the theme in force. */
export function useTabOptions(): BottomTabNavigationOptions {
  return useTheme().dark ? bottomOptionsDark : bottomOptions;
}
