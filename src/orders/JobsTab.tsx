import { translate } from '@/core/texts';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';

const routes = defineRoutes({
  JobsList: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: translate('TABS.JOBS') }),
  },
});

export function JobsTab() {
  return <RouteStack routes={routes} />;
}
