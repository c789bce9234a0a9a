import type { Order } from '@/core/records/order';
import { slidesUp } from '@/ui/navigation/presentations';
import { defineRoutes } from '@/ui/navigation/routes';

/** One reason to choose. What else the server tells of it goes along. */
export interface ReasonOption {
  /** The key within its list; an empty one cannot be applied. */
  value: number | string;
  title: string;
  /** A smaller second line. */
  text?: string;
  id?: number;
  label?: string;
}

interface ReasonList {
  select: ReasonSelection;
  /** The choice so far. */
  value: ReasonOption['value'];
}

export interface ReasonSelection {
  multi: false;
  /** None while the caller still reads them. */
  options?: ReasonOption[];
  title: string;
  value: ReasonOption['value'];
}

export interface ReasonReceiver {
  type: 'declineBid' | 'helpImprove' | 'reasonSelect';
  onSelectChange: (select: ReasonSelection, value: ReasonOption['value']) => void;
}

/** `percent` is what the writer gets in all; a writer who leaves names none. */
export interface ContractEnd {
  type: 'contract';
  order: Order;
  percent?: number;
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
    load: () => import('./resubmit/ResubmitOrderScreen'),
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
