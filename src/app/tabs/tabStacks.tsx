import { accountTabRoutes, notificationsTabRoutes } from '@/account/routes';
import { applicationRoutes } from '@/auth/application/routes';
import { payoutAccountRoutes } from '@/balance/routes';
import { chatsTabRoutes } from '@/chat/routes';
import { jobsTabRoutes, ordersTabRoutes } from '@/orders/routes';
import type { RouteTable } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { ownProfileRoutes, writersListRoutes } from '@/writers/routes';

function stackOf(routes: RouteTable) {
  return function TabStack() {
    return <RouteStack routes={routes} />;
  };
}

/** The screens of each tab, by its route; the first one is what the tab opens on. */
export const tabStacks = {
  Orders: stackOf(ordersTabRoutes),
  Jobs: stackOf(jobsTabRoutes),
  Writers: stackOf(writersListRoutes),
  /** Ordering is a button and never the current tab. */
  '#': () => null,
  Chats: stackOf(chatsTabRoutes),
  Notifications: stackOf(notificationsTabRoutes),
  Account: stackOf({
    ...accountTabRoutes,
    ...applicationRoutes,
    ...ownProfileRoutes,
    ...payoutAccountRoutes,
  }),
};
