import { defineRoutes } from '@/ui/navigation/routes';

export const draftWizardRoutes = defineRoutes({
  NewDraft: {
    load: () => import('./OrderDraftRouteNewUser'),
    options: () => ({ headerShown: false }),
  },
});
