import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    AmountScreen: undefined;
    McbWebViewScreen: undefined;
    SolidWebViewScreen: undefined;
    McbHsViewScreen: undefined;
    ApplePayScreen: undefined;
    GooglePayScreen: undefined;
    NmiScreen: undefined;
    NmiCallback: undefined;
    DepositStatusScreen: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');
const title = 'Add funds to your account';
const step = { load: coming, options: () => ({ title }) };

export const depositRoutes = defineRoutes({
  AmountScreen: step,
  McbWebViewScreen: step,
  SolidWebViewScreen: step,
  McbHsViewScreen: step,
  ApplePayScreen: step,
  GooglePayScreen: step,
  NmiScreen: step,
  NmiCallback: step,
  DepositStatusScreen: {
    load: coming,
    options: () => ({ title, headerBackVisible: false, headerLeft: () => null }),
  },
});
