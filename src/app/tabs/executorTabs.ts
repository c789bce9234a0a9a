import Bell from 'lucide-react-native/icons/bell';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import UserRound from 'lucide-react-native/icons/user-round';
import { translate } from '@/core/texts';
import type { TabBadges } from '../shell/TabBadges';
import type { RoleTab } from './RoleTabs';

/** The tabs that writers and applicants share. */
export function executorTabs(badges: TabBadges): RoleTab[] {
  return [
    {
      name: 'Notifications',
      label: translate('TABS.NOTIFICATIONS'),
      icon: Bell,
      badge: badges.notifications,
    },
    { name: 'Chats', label: translate('TABS.CHATS'), icon: MessageCircle, badge: badges.chats },
    { name: 'Account', label: translate('TABS.ACCOUNT'), icon: UserRound },
  ];
}
