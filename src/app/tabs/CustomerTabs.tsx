import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Folder from 'lucide-react-native/icons/folder';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import UsersRound from 'lucide-react-native/icons/users-round';
import { translate } from '@/core/texts';
import type { TabBadges } from '../shell/TabBadges';
import { RoleTabs } from './RoleTabs';
import { TabPlaceOrder } from './TabPlaceOrder';
import { firstTab } from './tabRoutes';

export function CustomerTabs({ badges }: { badges: TabBadges }) {
  return (
    <RoleTabs
      initial={firstTab.customer}
      tabs={[
        { name: 'Orders', label: translate('TABS.ORDERS'), icon: Folder, badge: badges.orders },
        { name: 'Writers', label: translate('TABS.WRITERS'), icon: UsersRound },
        {
          name: '#',
          label: translate('SIDEBAR.PLACE_ORDER'),
          icon: CirclePlus,
          button: <TabPlaceOrder count={badges.orders} />,
        },
        { name: 'Chats', label: translate('TABS.CHATS'), icon: MessageCircle, badge: badges.chats },
        {
          name: 'Account',
          label: translate('TABS.MORE'),
          icon: LayoutGrid,
          dot: (badges.notifications ?? 0) > 0,
        },
      ]}
    />
  );
}
