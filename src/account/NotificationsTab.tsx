import { translate } from '@/core/texts';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';

const routes = defineRoutes({
  NotificationsList: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: translate('TABS.NOTIFICATIONS') }),
  },
});

export function NotificationsTab() {
  return <RouteStack routes={routes} />;
}
