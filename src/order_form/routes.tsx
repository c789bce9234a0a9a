import { defineRoutes } from '@/ui/navigation/routes';
import type { OrderFormParams } from './orderFormParams';

declare module '@/core/navigation' {
  interface Routes {
    /** In the signed-in stack the form lies in a stack of its own, opened by its nested name. */
    OrderForm: OrderFormParams | { screen: 'OrderForm'; params: OrderFormParams };
  }
}

export const orderFormRoutes = defineRoutes({
  OrderForm: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: 'Create new order' }),
  },
});
