import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    BidScreen: undefined;
    InstructionsBidding: undefined;
    OrderReleasePaymentScreen: undefined;
    OrderAddFundsScreen: undefined;
    ResubmitOrderScreen: undefined;
    CancelBid: undefined;
    OrderContractCancelScreen: undefined;
    EndContractCancelScreen: undefined;
    ReviewScreen: undefined;
    PrivateDeclineScreen: undefined;
    MarkSpamScreen: undefined;
    PlaceBid: undefined;
    ReasonSelect: undefined;
  }
}

const coming = () => import('@/ui/ComingScreen');
const titled = (title: string) => ({ load: coming, options: () => ({ title }) });

export const biddingRoutes = defineRoutes({
  BidScreen: titled('Bid'),
  InstructionsBidding: {
    load: coming,
    options: () => ({ title: ' ', headerShown: false, ...slidesUp, gestureEnabled: false }),
  },
  OrderReleasePaymentScreen: titled('Release Payment'),
  OrderAddFundsScreen: titled('Add funds'),
  ResubmitOrderScreen: titled('Resubmit order'),
  CancelBid: titled('Cancel bid'),
  OrderContractCancelScreen: titled('End contract'),
  EndContractCancelScreen: titled('End contract'),
  ReviewScreen: titled('Leave review'),
  PrivateDeclineScreen: titled('Decline invitation'),
  MarkSpamScreen: titled('Mark as spam'),
  PlaceBid: titled('Place bid'),
  ReasonSelect: titled(''),
});
