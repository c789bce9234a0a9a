import { useRef, useState } from 'react';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortSheet } from '@/ui/filters/SortSheet';
import type { SheetResult } from '@/ui/filters/sortTables';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { WriterFilter } from '../filters/WriterFilter';
import type { useWriters } from './useWriters';

const LIST = 'invite_writers';
const DEFAULT_SORT = 'availability';
const heights = { sort: 265, filter: 435 };

type InviteBarProps = Pick<
  ReturnType<typeof useWriters>,
  'list' | 'activity' | 'sort' | 'filterByActivity'
>;

/** Sorts the writers who can be invited, and filters them by when they were last seen. */
export function InviteBar({ list, activity, sort, filterByActivity }: InviteBarProps) {
  const sheet = useRef<SheetHandle>(null);
  const [content, setContent] = useState<'sort' | 'filter'>('sort');
  const ordering = String(list.query.ordering ?? DEFAULT_SORT);

  const open = (wanted: typeof content) => {
    setContent(wanted);
    sheet.current?.present();
  };
  const close = () => sheet.current?.dismiss();
  const applyInvite = (result: SheetResult) => {
    close();
    void filterByActivity(result);
  };

  return (
    <>
      <SortAndFilterBar
        status={LIST}
        defaultSort={ordering}
        sortUsed={ordering !== DEFAULT_SORT}
        filterUsed={activity !== undefined}
        availableFilterCount={activity === undefined ? 0 : 1}
        sortPressed={() => open('sort')}
        filterPressed={() => open('filter')}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={heights[content]}>
        {content === 'sort' ? (
          <SortSheet
            sortType={LIST}
            defaultSort={ordering}
            apply={(result) => void sort(result)}
            close={close}
          />
        ) : (
          <WriterFilter
            mainFilter={false}
            filterProps={activity ? { activity } : 'all'}
            setHeight={(height) => sheet.current?.snapToPosition(height)}
            close={close}
            applyAll={applyInvite}
            applyInvite={applyInvite}
          />
        )}
      </AppBottomSheet>
    </>
  );
}
