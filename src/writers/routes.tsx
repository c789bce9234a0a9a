import type { ApplicationStepParams } from '@/auth/application/routes';
import { isIOS } from '@/core/isIOS';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

export interface WriterParams {
  /** Whose profile it is; the own one without it. */
  id?: number;
  /** The own profile with the way to edit it, or a writer met in the rating, who is only read. */
  type?: 'profile' | 'position';
  /** The bid or invitation that led to the profile, with its order. */
  bid?: OrderBid;
  currOrder?: Order;
  is_invitation?: boolean;
  /** Opened to invite the writer to this order; `true` when he already is. */
  invite?: number | boolean;
  /** The list that it was opened from has invited the writer. */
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
    /** With the bid that the profile helps to judge. */
    BidScreen: WriterParams & Required<Pick<WriterParams, 'id' | 'bid' | 'currOrder'>>;
    HireSearchWriter: { id: number; wr: PublicProfile };
    HireWriter: { id: number; wr: PublicProfile };
    InviteWritersBidding: { order: Order; action: 'invite_writers' };
    WriterPosition: { type: 'position' } | undefined;
    ProfileWriterScreen: WriterParams & ApplicationStepParams;
  }
}

const hireWriter = {
  load: () => import('./invite/HireWriter'),
  options: () => ({ title: translate('INVITE.HIRE_EXPERT') }),
};
const writersList = () => import('./list/WritersListScreen');
const profile = (title: () => string) => ({
  load: () => import('./WriterScreen'),
  options: () => ({ title: title() }),
});

/** The directory of writers, open to visitors and in the customer's tab. */
export const writersListRoutes = defineRoutes({
  WritersList: {
    load: writersList,
    options: () => ({ title: translate('TABS.WRITERS') }),
  },
  WriterScreen: profile(() => ''),
});

export const writerRoutes = defineRoutes({
  WriterOrderScreen: profile(() => 'Writer'),
  WriterChatScreen: profile(() => 'Writer'),
  PositionWriterScreen: profile(() => 'Writer'),
  OrderWriterScreen: profile(() => (isIOS ? 'Expert' : 'Writer')),
  BidScreen: profile(() => 'Bid'),
  HireSearchWriter: hireWriter,
  HireWriter: hireWriter,
  InviteWritersBidding: {
    load: writersList,
    options: () => ({ title: 'Invite writers', gestureEnabled: false }),
  },
  WriterPosition: {
    load: writersList,
    options: () => ({ title: translate('SIDEBAR.POSITION'), gestureEnabled: false }),
  },
});

/** In the account tab. */
export const ownProfileRoutes = defineRoutes({
  ProfileWriterScreen: profile(() => translate('PROFILE')),
});
