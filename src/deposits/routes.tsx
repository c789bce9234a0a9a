import type { ComponentType } from 'react';
import { defineRoutes } from '@/ui/navigation/routes';

const title = 'Add funds to your account';

const depositRoute = (load: () => Promise<{ default: ComponentType }>) => ({
  load,
  options: () => ({ title }),
});

export const depositRoutes = defineRoutes({
  AmountScreen: depositRoute(() => import('./amount/AmountScreen')),
  McbWebViewScreen: depositRoute(() => import('./gateways/McbWebView')),
  SolidWebViewScreen: depositRoute(() => import('./gateways/SolidWebView')),
  McbHsViewScreen: depositRoute(() => import('./gateways/McbHsWebView')),
  ApplePayScreen: depositRoute(() => import('./gateways/ApplePayScreen')),
  GooglePayScreen: depositRoute(() => import('./gateways/GooglePayScreen')),
  NmiScreen: depositRoute(() => import('./nmi/NmiScreen')),
  NmiCallback: depositRoute(() => import('./nmi/NmiCallback')),
  DepositStatusScreen: {
    load: () => import('./status/DepositStatusScreen'),
    options: () => ({ title, headerBackVisible: false, headerLeft: () => null }),
  },
});
