import { signInRoutes } from '@/auth/routes';
import { orderFormRoutes } from '@/orderForm/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { writersListRoutes } from '@/writers/routes';

/** What a visitor can open before signing in. */
export const visitorRoutes = { ...signInRoutes, ...writersListRoutes, ...orderFormRoutes };

export function AuthRouting() {
  return <RouteStack routes={visitorRoutes} initialRouteName="Welcome" />;
}
