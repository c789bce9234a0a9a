import { navigate } from '@/core/navigation';
import type { User } from '@/core/records/user';
import type { TextKey } from '@/core/texts';
import { openHelpCenter } from './openHelpCenter';

/** What decides which rows are shown. */
interface Viewer {
  user: User;
  /** Features to which the app stores object are hidden. */
  isAppCut: boolean;
  hasFeedbackBoard: boolean;
}

/** The figure that a row shows beside its name. */
export type MenuFigure = 'balance' | 'position' | 'notifications' | 'messages';

interface MenuEntry {
  icon: string;
  text: TextKey;
  figure?: MenuFigure;
  isShown?: (viewer: Viewer) => boolean;
  /** Applicants see some rows with a lock, and can open them once they are writers. */
  isLocked?: (viewer: Viewer) => boolean;
  open: (viewer: Viewer) => unknown;
}

const isCustomer = ({ user }: Viewer) => user.role === 'customer';
const isApplicant = ({ user }: Viewer) => user.role === 'applicant';
const isExecutor = (viewer: Viewer) => !isCustomer(viewer);

/** The account menu of all roles, from top to bottom. */
export const menuEntries: MenuEntry[] = [
  {
    icon: 'wallet',
    text: 'SIDEBAR.BALANCE',
    figure: 'balance',
    isShown: (viewer) => !isApplicant(viewer),
    open: () => navigate('BalanceScreen'),
  },
  {
    icon: 'star',
    text: 'SIDEBAR.POSITION',
    figure: 'position',
    isShown: (viewer) => isExecutor(viewer) && !viewer.isAppCut,
    isLocked: isApplicant,
    open: () => navigate('WriterPosition', { type: 'position' }),
  },
  {
    icon: 'promocodes',
    text: 'SIDEBAR.MY_PROMO_CODES',
    isShown: isCustomer,
    open: () => navigate('PromocodesScreen'),
  },
  {
    icon: 'bell',
    text: 'TABS.NOTIFICATIONS',
    figure: 'notifications',
    isShown: isCustomer,
    open: () => navigate('NotificationsScreen'),
  },
  {
    icon: 'infocirlceo',
    text: 'SIDEBAR.HELP_CENTER',
    figure: 'messages',
    isLocked: isApplicant,
    open: ({ isAppCut }) => openHelpCenter(isAppCut),
  },
  {
    icon: 'book',
    text: 'SIDEBAR.MY_APPLICATION',
    isShown: isExecutor,
    open: () => navigate('ApplicationScreen'),
  },
  {
    icon: 'feedback',
    text: 'SIDEBAR.FEEDBACK',
    isShown: ({ user, hasFeedbackBoard }) =>
      hasFeedbackBoard && user.role === 'writer' && user.state === 'active',
    open: () => navigate('FeedbackScreen'),
  },
  {
    icon: 'rulestips',
    text: 'SIDEBAR.RULES',
    isShown: (viewer) => isExecutor(viewer) && !viewer.isAppCut,
    open: () => navigate('RulesTipsScreen'),
  },
  { icon: 'setting', text: 'SIDEBAR.SETTINGS', open: () => navigate('RootSettingsScreen') },
];
