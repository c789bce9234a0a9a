import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

/** Screens in the account tab. */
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

/** Screens that open above the tabs. */
export const applicationSectionRoutes = defineRoutes({
  ApplicationSectionScreen: {
    load: () => import('./section/ApplicationSectionScreen'),
    options: () => ({ title: translate('APPLICATION.APPLICATION') }),
  },
});
