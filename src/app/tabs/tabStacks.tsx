import type { RouteTable } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { AboveTabsContext } from '@/ui/useBottomInset';
import { tabRoutes } from './tabRoutes';

function stackOf(routes: RouteTable) {
  return function TabStack() {
    return (
      <AboveTabsContext value>
        <RouteStack routes={routes} />
      </AboveTabsContext>
    );
  };
}

/** What each tab shows, by its route. */
export const tabStacks = {
  Orders: stackOf(tabRoutes.Orders),
  Jobs: stackOf(tabRoutes.Jobs),
  Writers: stackOf(tabRoutes.Writers),
  /** Ordering is a button and never the current tab. */
  '#': () => null,
  Chats: stackOf(tabRoutes.Chats),
  Notifications: stackOf(tabRoutes.Notifications),
  Account: stackOf(tabRoutes.Account),
};
