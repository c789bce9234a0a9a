import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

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
    options: () => ({ title: translate('INVITE.INVITE_WRITERS'), gestureEnabled: false }),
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
