import { useRef } from 'react';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortSheet } from '@/ui/filters/SortSheet';
import { sortTable } from '@/ui/filters/sortTables';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { type BidsTab, INVITATIONS, usualSort } from './bidsTab';

const BIDS = { list: 'bidding_list', height: 330 };
const INVITES = { list: 'bidding_invite_list', height: 200 };

interface SortBidsProps {
  tab: BidsTab;
  ordering: string;
  sort: (ordering: string) => void;
}

/** Tells how the bids are sorted, and lets the customer change it. */
export function SortBids({ tab, ordering, sort }: SortBidsProps) {
  const sheet = useRef<SheetHandle>(null);
  const { list, height } = tab === INVITATIONS ? INVITES : BIDS;
  // The invitations of a private order are first sorted like bids, a choice that their sheet lacks.
  const title = sortTable(BIDS.list, false).rows.find(({ value }) => value === ordering)?.text;
  return (
    <>
      <SortAndFilterBar
        status={list}
        defaultSort={ordering}
        sortTitle={title}
        sortUsed={ordering !== usualSort(tab)}
        sortPressed={() => sheet.current?.present()}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={height}>
        <SortSheet
          sortType={list}
          defaultSort={ordering}
          apply={(result) => sort(String(result.ordering))}
          close={() => sheet.current?.dismiss()}
        />
      </AppBottomSheet>
    </>
  );
}
