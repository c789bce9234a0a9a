import type { ComponentType } from 'react';
import { defineRoutes } from '@/ui/navigation/routes';

const title = 'Add funds to your account';

const step = (load: () => Promise<{ default: ComponentType }>) => ({
  load,
  options: () => ({ title }),
});

export const depositRoutes = defineRoutes({
  AmountScreen: step(() => import('./amount/AmountScreen')),
  McbWebViewScreen: step(() => import('./gateways/McbWebView')),
  SolidWebViewScreen: step(() => import('./gateways/SolidWebView')),
  McbHsViewScreen: step(() => import('./gateways/McbHsWebView')),
  ApplePayScreen: step(() => import('./gateways/ApplePayScreen')),
  GooglePayScreen: step(() => import('./gateways/GooglePayScreen')),
  NmiScreen: step(() => import('./nmi/NmiScreen')),
  NmiCallback: step(() => import('./nmi/NmiCallback')),
  DepositStatusScreen: {
    load: () => import('./status/DepositStatusScreen'),
    options: () => ({ title, headerBackVisible: false, headerLeft: () => null }),
  },
});
