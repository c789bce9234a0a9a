import { accountRoutes } from '@/account/routes';
import { applicationSectionRoutes } from '@/auth/application/routes';
import { authRoutes } from '@/auth/routes';
import { balanceRoutes } from '@/balance/routes';
import { biddingRoutes } from '@/bidding/routes';
import { chatRoutes } from '@/chat/routes';
import { setRoutePaths } from '@/core/routePaths';
import { depositRoutes } from '@/deposits/routes';
import { draftWizardRoutes } from '@/draftWizard/routes';
import { fileRoutes } from '@/files/routes';
import { orderRoutes } from '@/orders/routes';
import { defineRoutes } from '@/ui/navigation/routes';
import { RouteStack } from '@/ui/navigation/RouteStack';
import { pickerRoutes } from '@/ui/pickers/routes';
import { writerRoutes } from '@/writers/routes';
import { gateRoutes } from '../gates/routes';
import { AuthRouting } from './AuthRouting';
import { OrderFormRouting } from './OrderFormRouting';
import { routePaths } from './routePaths';

const headerless = () => ({ headerShown: false });

/** The signed-in shell: the tab bar and the screens of its tabs. */
export const shellRoutes = defineRoutes({
  App: { load: () => import('../shell/AppStack'), options: headerless },
});

const routes = {
  Auth: { component: AuthRouting, options: headerless },
  ...shellRoutes,
  OrderForm: { component: OrderFormRouting, options: headerless },
  ...orderRoutes,
  ...writerRoutes,
  ...biddingRoutes,
  ...draftWizardRoutes,
  ...chatRoutes,
  ...depositRoutes,
  ...balanceRoutes,
  ...accountRoutes,
  ...authRoutes,
  ...applicationSectionRoutes,
  ...fileRoutes,
  ...pickerRoutes,
  ...gateRoutes,
};

setRoutePaths(routePaths);

/** The root stack: signing in, the signed-in shell and every full-screen route. */
export function MainStack() {
  return <RouteStack routes={routes} initialRouteName="Auth" />;
}
