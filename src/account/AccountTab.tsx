import { translate } from '@/core/texts';
import { applicationRoutes } from '@/auth/application/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';

const routes = defineRoutes({
  AccountScreen: {
    load: () => import('./AccountScreen'),
    options: () => ({ title: translate('TABS.ACCOUNT') }),
  },
});

export function AccountTab() {
  return <RouteStack routes={{ ...routes, ...applicationRoutes }} />;
}
