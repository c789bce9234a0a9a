import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

export const biddingRoutes = defineRoutes({
  InstructionsBidding: {
    load: () => import('./instructions/InstructionsModal'),
    options: () => ({ title: ' ', headerShown: false, ...slidesUp, gestureEnabled: false }),
  },
  OrderReleasePaymentScreen: {
    load: () => import('./release/ReleasePaymentScreen'),
    options: () => ({ title: 'Release Payment' }),
  },
  OrderAddFundsScreen: {
    load: () => import('./funds/AddFundsScreen'),
    options: () => ({ title: 'Add funds' }),
  },
  ResubmitOrderScreen: {
    load: () => import('./resubmit/ResubmitOrder'),
    options: () => ({ title: 'Resubmit order' }),
  },
  CancelBid: {
    load: () => import('./writer/actions/CancelBid'),
    options: () => ({ title: 'Cancel bid' }),
  },
  OrderContractCancelScreen: {
    load: () => import('./cancel/ContractCancel'),
    options: () => ({ title: 'End contract' }),
  },
  EndContractCancelScreen: {
    load: () => import('./cancel/EndContractCancel'),
    options: () => ({ title: 'End contract' }),
  },
  ReviewScreen: {
    load: () => import('./review/ReviewScreen'),
    options: () => ({ title: 'Leave review' }),
  },
  PrivateDeclineScreen: {
    load: () => import('./writer/actions/PrivateDecline'),
    options: () => ({ title: 'Decline invitation' }),
  },
  MarkSpamScreen: {
    load: () => import('./writer/actions/MarkSpam'),
    options: () => ({ title: 'Mark as spam' }),
  },
  PlaceBid: {
    load: () => import('./writer/place/PlaceBid'),
    options: () => ({ title: 'Place bid' }),
  },
  ReasonSelect: {
    load: () => import('./reasons/ReasonSelectScreen'),
    options: () => ({ title: '' }),
  },
});
