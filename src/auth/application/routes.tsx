import type { DocumentSection } from '@/core/records/application';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

/** What a screen is told when an applicant opens it as a step of the application. */
export interface ApplicationStepParams {
  applicant?: true;
  /** Heads the screen, in the strip that leads back to the application. */
  sectionTitle?: string;
}

declare module '@/core/navigation' {
  interface Routes {
    ApplicationScreen: undefined;
    ApplicationSectionScreen: { sectionKey: DocumentSection; sectionTitle: string };
    ApplicationDepositScreen: { sectionTitle: string };
    RulesTipsScreen: undefined;
  }
}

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
    options: () => ({ title: 'Application' }),
  },
});
