import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useTheme } from '@react-navigation/native';
import { myDark, myDefault, themeColors } from '@/ui/theme';

export const tabBarOptions = { tabIconSize: 24, myDark, myDefault } as const;

const shared: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  tabBarStyle: { borderTopWidth: 0 },
};

// Grows to the right from the icon's middle, where the navigator would cut "99+" to the icon's width.
const badge = {
  start: 12,
  end: undefined,
  marginEnd: -24,
  color: themeColors.white,
  fontSize: 11,
  lineHeight: 19,
  textAlign: 'center',
} as const;
const BADGE_TOP = -3;

const bottomOptions: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryLight,
  tabBarInactiveTintColor: themeColors.lightUI1,
  tabBarBadgeStyle: { ...badge, backgroundColor: themeColors.purpleLight, top: BADGE_TOP },
};

const bottomOptionsDark: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryDark,
  tabBarInactiveTintColor: themeColors.darkUI1,
  tabBarBadgeStyle: { ...badge, backgroundColor: themeColors.purpleDark, top: BADGE_TOP + 1 },
};

/** The look of the tab bar in the theme in force. */
export function useTabOptions(): BottomTabNavigationOptions {
  return useTheme().dark ? bottomOptionsDark : bottomOptions;
}
