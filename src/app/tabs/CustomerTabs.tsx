import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Folder from 'lucide-react-native/icons/folder';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import UsersRound from 'lucide-react-native/icons/users-round';
import { AccountTab } from '@/account/AccountTab';
import { ChatsTab } from '@/chat/ChatsTab';
import { translate } from '@/core/texts';
import { OrdersTab } from '@/orders/OrdersTab';
import type { TabBadges } from '../shell/TabBadges';
import { RoleTabs } from './RoleTabs';
import { TabPlaceOrder } from './TabPlaceOrder';
import { WritersTab } from './WritersTab';

/** Ordering is a button and never the current tab. */
const Nothing = () => null;

export function CustomerTabs({ badges }: { badges: TabBadges }) {
  return (
    <RoleTabs
      initial="Orders"
      tabs={[
        {
          name: 'Orders',
          component: OrdersTab,
          label: translate('TABS.ORDERS'),
          icon: Folder,
          badge: badges.orders,
        },
        {
          name: 'Writers',
          component: WritersTab,
          label: translate('TABS.WRITERS'),
          icon: UsersRound,
        },
        {
          name: '#',
          component: Nothing,
          label: translate('SIDEBAR.PLACE_ORDER'),
          icon: CirclePlus,
          button: () => <TabPlaceOrder badget={badges.orders} />,
        },
        {
          name: 'Chats',
          component: ChatsTab,
          label: translate('TABS.CHATS'),
          icon: MessageCircle,
          badge: badges.chats,
        },
        {
          name: 'Account',
          component: AccountTab,
          label: translate('TABS.MORE'),
          icon: LayoutGrid,
          dot: (badges.notifications ?? 0) > 0,
        },
      ]}
    />
  );
}
