import { accountTabRoutes, notificationsTabRoutes } from '@/account/routes';
import { applicationRoutes } from '@/auth/application/routes';
import { payoutAccountRoutes } from '@/balance/routes';
import { chatsTabRoutes } from '@/chat/routes';
import { promocodeRoutes } from '@/order_form/routes';
import { customerProfileRoutes, jobsTabRoutes, ordersTabRoutes } from '@/orders/routes';
import { ownProfileRoutes, writersListRoutes } from '@/writers/routes';

/** The screens of each tab, by its route; the first one is what the tab opens on. */
export const tabRoutes = {
  Orders: ordersTabRoutes,
  Jobs: jobsTabRoutes,
  Writers: writersListRoutes,
  Chats: chatsTabRoutes,
  Notifications: notificationsTabRoutes,
  Account: {
    ...accountTabRoutes,
    ...customerProfileRoutes,
    ...applicationRoutes,
    ...ownProfileRoutes,
    ...payoutAccountRoutes,
    ...promocodeRoutes,
  },
};
