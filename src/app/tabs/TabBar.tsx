import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { AppConfig } from '@/core/settings/config';
import { useRemoteText } from '@/core/settings/remoteSwitch';
import { appVersion } from '@/platform/device/device';
import { useKeyboardVisible } from '@/ui/useKeyboardVisible';
import { AppUpdate } from '../gates/AppUpdate';
import { tabRoutes } from './tabRoutes';

/** The screens that the tabs start from. */
const FIRST_SCREENS = Object.values(tabRoutes).map((routes) => Object.keys(routes)[0]);

function isOutdated(newestVersion: string) {
  const areVersions = valid(appVersion) !== null && valid(newestVersion) !== null;
  return AppConfig.mode === 'prod' && areVersions && lt(appVersion, newestVersion);
}

interface TabBarProps extends BottomTabBarProps {
  /**
   * What is drawn in place of each tab, if anything. It lies over the bar, which is a tab list for
   * screen readers and may hold only tabs.
   */
  buttons: ReactNode[];
}

/** The tab bar; above it stands a notice while this version of the app is old. */
export function TabBar({ buttons, ...props }: TabBarProps) {
  const isTyping = useKeyboardVisible();
  const newestVersion = useRemoteText('app_version');
  const { routes, index } = props.state;
  const tab = routes[index];
  // A tab that has not been opened yet has no current screen.
  const screen = tab && getFocusedRouteNameFromRoute(tab);
  const isOnFirstScreen = screen === undefined || FIRST_SCREENS.includes(screen);

  return (
    <>
      {isOnFirstScreen && isOutdated(newestVersion) && (
        <AppUpdate isOverButton={buttons.some(Boolean)} />
      )}
      <View>
        <BottomTabBar {...props} />
        {!isTyping && (
          <View style={[styles.buttons, { bottom: props.insets.bottom }]}>
            {buttons.map((button, place) => (
              <View key={place} style={styles.slot}>
                {button}
              </View>
            ))}
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    pointerEvents: 'box-none',
  },
  slot: { flex: 1, pointerEvents: 'box-none' },
});
