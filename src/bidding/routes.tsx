import { translate } from '@/core/texts';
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
    options: () => ({ title: translate('PAYMENT_BAR.ADD_FUNDS') }),
  },
  ResubmitOrderScreen: {
    load: () => import('./resubmit/ResubmitOrder'),
    options: () => ({ title: translate('RESUBMIT_ORDER.RESUBMIT') }),
  },
  CancelBid: {
    load: () => import('./writer/actions/CancelBid'),
    options: () => ({ title: translate('CANCEL_ORDER.CANCEL_BID') }),
  },
  OrderContractCancelScreen: {
    load: () => import('./cancel/ContractCancel'),
    options: () => ({ title: translate('END_CONTRACT.END_CONTRACT') }),
  },
  EndContractCancelScreen: {
    load: () => import('./cancel/EndContractCancel'),
    options: () => ({ title: translate('END_CONTRACT.END_CONTRACT') }),
  },
  ReviewScreen: {
    load: () => import('./review/ReviewScreen'),
    options: () => ({ title: translate('REVIEW_CREATE.LEAVE_REVIEW') }),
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
