import type { Order } from '@/core/records/order';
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
    OrderAddFundsScreen: {
      order: Order;
      type?: 'funds' | 'bonus';
      /** An amount in dollars that is paid at once, because money was deposited for it. */
      paidIn?: string;
    };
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
