import type { BidBadges } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { SegmentedControl } from '@/ui/SegmentedControl';
import type { BidsTab } from './bidsTab';

interface BiddingHeaderProps {
  badges?: BidBadges;
  isPrivate: boolean;
  selectedTab: BidsTab;
  changeTab: (tab: BidsTab) => void;
}

const counted = (label: string, count = 0) => (count > 0 ? `${label} (${count})` : label);

/** The tabs of an order's bids, with their counters. */
export function BiddingHeader({ badges, isPrivate, selectedTab, changeTab }: BiddingHeaderProps) {
  return (
    <SegmentedControl
      values={[
        translate('ASSIGN.ALL_BIDS'),
        counted(translate('ASSIGN.SHORTLISTED'), badges?.shortlisted),
        counted(translate('ASSIGN.INVITATIONS'), badges?.invitations),
      ]}
      badges={[(!isPrivate && badges?.unread) || undefined]}
      selected={selectedTab}
      select={(tab) => tab !== selectedTab && changeTab(tab as BidsTab)}
    />
  );
}
