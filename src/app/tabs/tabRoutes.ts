import { accountTabRoutes, notificationsTabRoutes } from '@/account/routes';
import { applicationRoutes } from '@/auth/application/routes';
import { payoutAccountRoutes } from '@/balance/routes';
import { chatsTabRoutes } from '@/chat/routes';
import type { UserRole } from '@/core/records/user';
import { promocodeRoutes } from '@/orderForm/routes';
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

/** The tab that the shell opens on. */
export const firstTab = {
  customer: 'Orders',
  writer: 'Jobs',
  applicant: 'Account',
} satisfies Record<UserRole, keyof typeof tabRoutes>;
