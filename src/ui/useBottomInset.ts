import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether a page stands above the app's tabs. */
export const AboveTabsContext = createContext(false);

/** What the phone's own bar covers of a page. Above the tabs that is nothing: they end at the bar. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useContext(AboveTabsContext) ? 0 : bottom;
}
