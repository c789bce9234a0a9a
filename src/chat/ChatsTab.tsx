import { translate } from '@/core/texts';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { defineRoutes } from '@/ui/navigation/routes';

const routes = defineRoutes({
  ChatsScreen: {
    load: () => import('@/ui/ComingScreen'),
    options: () => ({ title: translate('TABS.CHATS') }),
  },
});

export function ChatsTab() {
  return <RouteStack routes={routes} />;
}
