import type { ApplicationStepParams } from '@/auth/application/routes';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    Writers: undefined;
    WritersList: undefined;
    WriterScreen: undefined;
    WriterOrderScreen: undefined;
    WriterChatScreen: undefined;
    PositionWriterScreen: undefined;
    OrderWriterScreen: undefined;
    HireSearchWriter: undefined;
    HireWriter: undefined;
    InviteWritersBidding: undefined;
    WriterPosition: { type: 'position' } | undefined;
    /** The own profile, with the way to edit it. */
    ProfileWriterScreen: { id?: number; type: 'profile' } & ApplicationStepParams;
  }
}

const coming = () => import('@/ui/ComingScreen');
const titled = (title: () => string) => ({ load: coming, options: () => ({ title: title() }) });

/** The directory of writers, open to visitors and in the customer's tab. */
export const writersListRoutes = defineRoutes({
  WritersList: titled(() => translate('TABS.WRITERS')),
  WriterScreen: titled(() => ''),
});

export const writerRoutes = defineRoutes({
  WriterOrderScreen: titled(() => 'Writer'),
  WriterChatScreen: titled(() => 'Writer'),
  PositionWriterScreen: titled(() => 'Writer'),
  OrderWriterScreen: titled(() => (isIOS ? 'Expert' : 'Writer')),
  HireSearchWriter: titled(() => translate('INVITE.HIRE_EXPERT')),
  HireWriter: titled(() => translate('INVITE.HIRE_EXPERT')),
  InviteWritersBidding: {
    load: coming,
    options: () => ({ title: 'Invite writers', gestureEnabled: false }),
  },
  WriterPosition: {
    load: coming,
    options: () => ({ title: translate('SIDEBAR.POSITION'), gestureEnabled: false }),
  },
});

/** In the account tab. */
export const ownProfileRoutes = defineRoutes({
  ProfileWriterScreen: titled(() => translate('PROFILE')),
});
