import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the phone's own bar covers of a page. Above the tabs that is nothing: they end at the bar. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return isAboveTabs ? 0 : bottom;
}
