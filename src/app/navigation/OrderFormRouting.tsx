import { orderFormRoutes } from '@/orderForm/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';

/** The order form in a stack of its own, as signed-in users open it. */
export function OrderFormRouting() {
  return <RouteStack routes={orderFormRoutes} />;
}
