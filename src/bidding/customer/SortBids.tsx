import { useRef } from 'react';
import { type ListValues, titleOf } from '@/ui/filters/listValues';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortSheet } from '@/ui/filters/SortSheet';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { type BidsTab, BY_RATING, INVITATIONS, LATEST_INVITES, usualSort } from './bidsTab';

const BIDS: ListValues = {
  parameter: 'ordering',
  rows: {
    'WRITERS.WRITERS_RATING': BY_RATING,
    'WRITERS.MOST_RELEVANT': 'mostrelevant',
    'WRITERS.RECENT': 'new',
    'WRITERS.LOWEST': 'price',
    'WRITERS.HIGHEST': '-price',
  },
};
const INVITES: ListValues = {
  parameter: 'ordering',
  rows: {
    'WRITERS.WRITERS_RATING': BY_RATING,
    'WRITERS.LATEST_INVITES': LATEST_INVITES,
  },
};

interface SortBidsProps {
  tab: BidsTab;
  ordering: string;
  sort: (ordering: string) => void;
}

/** Tells how the bids are sorted, and lets the customer change it. */
export function SortBids({ tab, ordering, sort }: SortBidsProps) {
  const sheet = useRef<SheetHandle>(null);
  const isOfInvites = tab === INVITATIONS;
  const sorts = isOfInvites ? INVITES : BIDS;
  return (
    <>
      <SortAndFilterBar
        // A sort order that the sheet of this tab lacks still gets its title.
        sortTitle={titleOf(sorts, ordering) ?? titleOf(BIDS, ordering)}
        sortUsed={ordering !== usualSort(tab)}
        sortPressed={() => sheet.current?.present()}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={isOfInvites ? 200 : 330}>
        <SortSheet
          sorts={sorts}
          inForce={ordering}
          apply={(result) => sort(String(result.ordering))}
          close={() => sheet.current?.dismiss()}
        />
      </AppBottomSheet>
    </>
  );
}
