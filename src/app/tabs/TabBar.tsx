import { BottomTabBar, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { AppConfig } from '@/core/settings/config';
import { useRemoteText } from '@/core/settings/remoteSwitch';
import { appVersion } from '@/platform/device';
import { AppUpdate } from '../gates/AppUpdate';

/** The screens that the tabs start from. */
const FIRST_SCREENS = [
  'OrdersList',
  'WritersList',
  'NotificationsList',
  'ChatsScreen',
  'AccountScreen',
  'JobsList',
];

function isOutdated(newestVersion: string) {
  const areVersions = valid(appVersion) !== null && valid(newestVersion) !== null;
  return AppConfig.mode === 'prod' && areVersions && lt(appVersion, newestVersion);
}

/** The bar of tabs, under a word to users of an old version. */
export function TabBar(props: BottomTabBarProps) {
  const newestVersion = useRemoteText('app_version');
  const { routes, index } = props.state;
  const tab = routes[index];
  // A tab that has not been anywhere yet names no screen.
  const screen = tab && getFocusedRouteNameFromRoute(tab);
  const isOnFirstScreen = screen === undefined || FIRST_SCREENS.includes(screen);

  return (
    <>
      {isOnFirstScreen && isOutdated(newestVersion) && <AppUpdate />}
      <BottomTabBar {...props} />
    </>
  );
}
