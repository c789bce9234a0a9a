import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    ApplicationScreen: undefined;
    ApplicationSectionScreen: undefined;
    ApplicationDepositScreen: undefined;
    RulesTipsScreen: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');
const titled = (title: () => string) => ({ load: coming, options: () => ({ title: title() }) });

/** In the account tab. */
export const applicationRoutes = defineRoutes({
  ApplicationScreen: titled(() => translate('SIDEBAR.MY_APPLICATION')),
  ApplicationDepositScreen: titled(() => translate('PAYMENTS.ADD_DEPOSIT')),
  RulesTipsScreen: titled(() => translate('TABS.Rules')),
});

/** Over the signed-in shell. */
export const applicationSectionRoutes = defineRoutes({
  ApplicationSectionScreen: titled(() => 'Application'),
});
