import type { OrderFormParams } from '@/core/orders/orderFormParams';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    /** In the signed-in stack the form lies in a stack of its own, opened by its nested name. */
    OrderForm: OrderFormParams | { screen: 'OrderForm'; params: OrderFormParams };
    PromocodesScreen: undefined;
  }
}

export const orderFormRoutes = defineRoutes({
  OrderForm: {
    load: () => import('./form/OrderForm'),
    options: () => ({ title: 'Create new order' }),
  },
});

/** In the Account tab. */
export const promocodeRoutes = defineRoutes({
  PromocodesScreen: {
    load: () => import('./promocodes/PromocodeScreen'),
    options: () => ({ title: translate('SIDEBAR.MY_PROMO_CODES') }),
  },
});
