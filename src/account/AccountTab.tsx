import { translate } from '@/core/texts';
import { applicationRoutes } from '@/auth/application/routes';
import { payoutAccountRoutes } from '@/balance/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';
import { ownProfileRoutes } from '@/writers/routes';
import { contactRoutes } from './contacts/routes';

const routes = defineRoutes({
  AccountScreen: {
    load: () => import('./AccountScreen'),
    options: () => ({ title: translate('TABS.ACCOUNT') }),
  },
});

export function AccountTab() {
  return (
    <RouteStack
      routes={{
        ...routes,
        ...contactRoutes,
        ...applicationRoutes,
        ...ownProfileRoutes,
        ...payoutAccountRoutes,
      }}
    />
  );
}
