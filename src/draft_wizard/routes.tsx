import type { OrderDraftDefaults } from '@/order_form/orderFormParams';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    NewDraft: { screen: 'FirstStepDeadline'; params: { draftDefault: OrderDraftDefaults } };
  }
}

export const draftWizardRoutes = defineRoutes({
  NewDraft: { load: () => import('@/ui/ComingScreen'), options: () => ({ headerShown: false }) },
});
