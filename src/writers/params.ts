import type { ApplicationStepParams } from '@/auth/application/params';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';

export interface WriterParams {
  /** The writer's id; without it the user's own profile opens. */
  id?: number;
  /** The user's own profile, which can be edited, or one of the rating, without actions. */
  type?: 'profile' | 'position';
  /** The bid or invitation that led to the profile, with its order. */
  bid?: OrderBid;
  currOrder?: Order;
  is_invitation?: boolean;
  /** Opened to invite the writer to this order; `true` when already invited. */
  invite?: number | boolean;
  /** The writer was already invited in the list from which the profile was opened. */
  invitedInList?: boolean;
  fromList?: boolean;
}

declare module '@/core/navigation' {
  interface Routes {
    Writers: undefined;
    WritersList: undefined;
    /** One profile, opened from several places. */
    WriterScreen: WriterParams;
    WriterOrderScreen: WriterParams;
    WriterChatScreen: WriterParams;
    PositionWriterScreen: WriterParams;
    OrderWriterScreen: WriterParams;
    /** The profile of a writer together with their bid. */
    BidScreen: WriterParams & Required<Pick<WriterParams, 'id' | 'bid' | 'currOrder'>>;
    HireSearchWriter: { id: number; wr: PublicProfile };
    HireWriter: { id: number; wr: PublicProfile };
    InviteWritersBidding: { order: Order; action: 'invite_writers' };
    WriterPosition: { type: 'position' } | undefined;
    ProfileWriterScreen: WriterParams & ApplicationStepParams;
  }
}
