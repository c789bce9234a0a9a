import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

/** In the account tab. */
export const applicationRoutes = defineRoutes({
  ApplicationScreen: {
    load: () => import('./ApplicationScreen'),
    options: () => ({ title: translate('SIDEBAR.MY_APPLICATION') }),
  },
  ApplicationDepositScreen: {
    load: () => import('./deposit/ApplicationDepositScreen'),
    options: () => ({ title: translate('PAYMENTS.ADD_DEPOSIT') }),
  },
  RulesTipsScreen: {
    load: () => import('./rules/RulesTipsScreen'),
    options: () => ({ title: translate('TABS.Rules') }),
  },
});

/** Over the signed-in shell. */
export const applicationSectionRoutes = defineRoutes({
  ApplicationSectionScreen: {
    load: () => import('./section/ApplicationSectionScreen'),
    options: () => ({ title: translate('APPLICATION.APPLICATION') }),
  },
});
