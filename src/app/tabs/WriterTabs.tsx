import FileText from 'lucide-react-native/icons/file-text';
import Folder from 'lucide-react-native/icons/folder';
import { translate } from '@/core/texts';
import type { TabBadges } from '../shell/TabBadges';
import { executorTabs } from './executorTabs';
import { RoleTabs } from './RoleTabs';
import { firstTab } from './tabRoutes';

export function WriterTabs({ badges }: { badges: TabBadges }) {
  return (
    <RoleTabs
      initial={firstTab.writer}
      tabs={[
        { name: 'Jobs', label: 'Jobs', icon: Folder, badge: badges.jobs },
        {
          name: 'Orders',
          label: translate('TABS.ORDERS'),
          icon: FileText,
          badge: badges.my_orders,
        },
        ...executorTabs(badges),
      ]}
    />
  );
}
