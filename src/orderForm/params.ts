import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';

declare module '@/core/navigation' {
  interface Routes {
    /** In the signed-in stack the form lies in a stack of its own, opened by its nested name. */
    OrderForm: OrderFormParams | { screen: 'OrderForm'; params: OrderFormParams };
    PromocodesScreen: undefined;
  }
}
