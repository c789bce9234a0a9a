import { signInRoutes } from '@/auth/routes';
import { orderFormRoutes } from '@/order_form/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { writersListRoutes } from '@/writers/routes';

const routes = { ...signInRoutes, ...writersListRoutes, ...orderFormRoutes };

/** What a visitor can open before signing in. */
export function AuthRouting() {
  return <RouteStack routes={routes} initialRouteName="Welcome" />;
}
