import type { Directory } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { OrderDraftDefaults } from '@/core/orders/orderFormParams';
import { defineRoutes } from '@/ui/navigation/routes';

/** Goes on with a draft, or starts a new order from the defaults. */
export type FirstStepParams =
  | { draftOrder: Order; draftDirectory?: Directory | null; is_similar?: true }
  | { draftDefault: OrderDraftDefaults; writer?: number };

declare module '@/core/navigation' {
  interface Routes {
    NewDraft: { screen: 'FirstStepDeadline'; params: FirstStepParams };
  }
}

export const draftWizardRoutes = defineRoutes({
  NewDraft: { load: () => import('@/ui/ComingScreen'), options: () => ({ headerShown: false }) },
});
