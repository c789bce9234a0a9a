import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useTheme } from '@react-navigation/native';
import { myDark, myDefault, themeColors } from '@/ui/theme';

export const tabBarOptions = { tabIconSize: 24, myDark, myDefault } as const;

const shared: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarHideOnKeyboard: true,
  tabBarStyle: { borderTopWidth: 0 },
};

const badge = { color: themeColors.white, textAlign: 'center' } as const;

const bottomOptions: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryLight,
  tabBarInactiveTintColor: themeColors.lightUI1,
  tabBarBadgeStyle: { ...badge, backgroundColor: themeColors.purpleLight },
};

const bottomOptionsDark: BottomTabNavigationOptions = {
  ...shared,
  tabBarActiveTintColor: themeColors.btnPrimaryDark,
  tabBarInactiveTintColor: themeColors.darkUI1,
  tabBarBadgeStyle: { ...badge, backgroundColor: themeColors.purpleDark, top: 1 },
};

/** The look of the tab bar in the theme in force. */
export function useTabOptions(): BottomTabNavigationOptions {
  return useTheme().dark ? bottomOptionsDark : bottomOptions;
}
