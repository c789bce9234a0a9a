import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { badgeText } from '@/ui/navigation/badgeText';
import { tabBarOptions, useTabOptions } from '@/ui/navigation/tabOptions';
import { useThemeStyles } from '@/ui/theme';
import { TabBar } from './TabBar';
import { TabButton } from './TabButton';
import { tabStacks } from './tabStacks';

const Tab = createBottomTabNavigator();
const STROKE = 1.5;

export interface RoleTab {
  name: keyof typeof tabStacks;
  label: string;
  icon: LucideIcon;
  badge?: number;
  /** Shows that there is something new without saying how much. */
  dot?: boolean;
  /** Drawn in place of the tab, which then takes no press itself. */
  button?: ReactNode;
}

/** The tab bar of one role; it opens on the tab named by `initial`. */
export function RoleTabs({ initial, tabs }: { initial: RoleTab['name']; tabs: RoleTab[] }) {
  const screenOptions = useTabOptions();
  const { baseStyles } = useThemeStyles();

  return (
    <Tab.Navigator
      initialRouteName={initial}
      backBehavior="initialRoute"
      screenOptions={screenOptions}
      tabBar={(props) => <TabBar {...props} buttons={tabs.map(({ button }) => button)} />}
    >
      {tabs.map(({ name, label, icon: Icon, badge, dot, button }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={tabStacks[name]}
          options={{
            title: label,
            tabBarBadge: badgeText(badge),
            tabBarIcon: ({ color }) => (
              <View>
                <Icon color={color} size={tabBarOptions.tabIconSize} strokeWidth={STROKE} />
                {dot && <View style={baseStyles.tabBarCustomView} />}
              </View>
            ),
            tabBarButton: (props) => (button ? null : <TabButton {...props} />),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
