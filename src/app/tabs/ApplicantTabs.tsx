import type { TabBadges } from '../shell/TabBadges';
import { executorTabs } from './executorTabs';
import { RoleTabs } from './RoleTabs';
import { firstTab } from './tabRoutes';

export function ApplicantTabs({ badges }: { badges: TabBadges }) {
  return <RoleTabs initial={firstTab.applicant} tabs={executorTabs(badges)} />;
}
