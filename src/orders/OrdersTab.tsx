import { translate } from '@/core/texts';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';

const routes = defineRoutes({
  OrdersList: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: translate('TABS.ORDERS') }),
  },
});

export function OrdersTab() {
  return <RouteStack routes={routes} />;
}
