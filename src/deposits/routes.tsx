import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { defineRoutes } from '@/ui/navigation/routes';

/** What is paid with the money once it is in; nothing when it only tops up the balance. */
type DepositPurpose =
  /** Hires the writer of a bid. */
  | { type: 'bid'; order: number; bid: OrderBid }
  /** Adds `editSize` units to an order for `extraPrice` dollars. */
  | { type: 'bid'; order: Order; editSize: number; extraPrice: number }
  /** Adds funds to a contract or pays its writer a bonus. */
  | { type: 'funds' | 'bonus'; order: Order }
  | { type?: undefined };

export type AmountParams = DepositPurpose & {
  /** Dollars. */
  amount?: number;
  /** The user pays though an earlier deposit is still under way. */
  force?: boolean;
};

declare module '@/core/navigation' {
  interface Routes {
    AmountScreen: AmountParams | undefined;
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
