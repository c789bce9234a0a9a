import type { Order } from '@/core/records/order';
import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';
import type {
  ContractEnd,
  ReasonOption,
  ReasonReceiver,
  ReasonSelection,
} from '@/ui/reasons/reasonList';

interface ReasonList {
  select: ReasonSelection;
  /** The choice so far. */
  value: ReasonOption['value'];
}

declare module '@/core/navigation' {
  interface Routes {
    InstructionsBidding: { type: 'public' | 'private' | 'notif' };
    OrderReleasePaymentScreen: { order: Order; type?: 'contract-end' };
    OrderAddFundsScreen: { order: Order; type?: 'funds' | 'bonus' };
    ResubmitOrderScreen: { order: Order };
    CancelBid: { order: Order };
    /** An order that nobody is hired for, or a writer's contract. */
    OrderContractCancelScreen: { order: Order; type: 'order' | 'contract' };
    EndContractCancelScreen: ContractEnd & { reason: ReasonOption };
    ReviewScreen: { order: Order };
    PrivateDeclineScreen: { order: Order };
    MarkSpamScreen: { order: Order };
    PlaceBid: { order: Order; type: 'place' | 'edit' | 'confirm' };
    ReasonSelect: ReasonList & (ReasonReceiver | ContractEnd);
  }
}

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
