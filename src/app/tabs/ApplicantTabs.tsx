import type { TabBadges } from '../shell/TabBadges';
import { executorTabs } from './executorTabs';
import { RoleTabs } from './RoleTabs';

export function ApplicantTabs({ badges }: { badges: TabBadges }) {
  return <RoleTabs initial="Account" tabs={executorTabs(badges)} />;
}
