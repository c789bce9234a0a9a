import { defineRoutes } from '@/ui/navigation/routes';
import type { FirstStepParams } from './stepRoutes';

declare module '@/core/navigation' {
  interface Routes {
    NewDraft: { screen: 'FirstStepDeadline'; params: FirstStepParams };
  }
}

export const draftWizardRoutes = defineRoutes({
  NewDraft: {
    load: () => import('./OrderDraftRouteNewUser'),
    options: () => ({ headerShown: false }),
  },
});
