import { RouteStack } from '@/ui/navigation/RouteStack';
import { writersListRoutes } from '@/writers/routes';

/** The customer's Writers tab. */
export function WritersTab() {
  return <RouteStack routes={writersListRoutes} />;
}
