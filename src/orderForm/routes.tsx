import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

export const orderFormRoutes = defineRoutes({
  OrderForm: {
    load: () => import('./form/OrderForm'),
    options: () => ({ title: translate('DRAFT_ORDER.CREATE_NEW_ORDER') }),
  },
});

/** In the Account tab. */
export const promocodeRoutes = defineRoutes({
  PromocodesScreen: {
    load: () => import('./promocodes/PromocodeScreen'),
    options: () => ({ title: translate('SIDEBAR.MY_PROMO_CODES') }),
  },
});
