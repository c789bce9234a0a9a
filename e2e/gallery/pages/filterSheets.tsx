import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Constants } from '@/core/constants';
import { orderLists } from '@/orders/list/orderLists';
import { filterOptions } from '@/ui/filters/filterOptions';
import { OptionFilter } from '@/ui/filters/OptionFilter';
import { SingleValueFilter } from '@/ui/filters/SingleValueFilter';
import { SortSheet } from '@/ui/filters/SortSheet';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { WriterFilter } from '@/writers/filters/WriterFilter';
import { directory } from '../../../backend/directory/seedDirectory';

const ignore = () => {};

/**
 * A page with an open sheet of this height. Without a height, the sheet is as high as its content.
 */
function opened(
  height: number | string | undefined,
  content: (sheet: SheetHandle | null) => ReactNode,
) {
  return function OpenedSheet() {
    const sheet = useRef<SheetHandle>(null);
    const [handle, setHandle] = useState<SheetHandle | null>(null);
    useEffect(() => {
      Constants.setDirectory(directory);
      setHandle(sheet.current);
      sheet.current?.present();
    }, []);
    return (
      <AppBottomSheet bottomSheetRef={sheet} snap={height}>
        {content(handle)}
      </AppBottomSheet>
    );
  };
}

const subjects = filterOptions(directory.subjects);

const subjectFilter = (isMultiple: boolean, applied: number) =>
  opened('90%', () => (
    <OptionFilter
      filterData={subjects}
      config={{ maxHeight: '85%', paramName: 'subjects', isMultiple, label: 'Subject' }}
      appliedRes={subjects.slice(1, 1 + applied).map(({ value }) => value)}
      apply={ignore}
    />
  ));

const writerFilter = (height: number, mainFilter: boolean) =>
  opened(height, (sheet) => (
    <WriterFilter
      mainFilter={mainFilter}
      filterProps={{ subjects: '4,7', activity: 'this_week' }}
      setHeight={(asked) => sheet?.snapToPosition(asked)}
      close={() => sheet?.dismiss()}
      applyAll={ignore}
      applyInvite={ignore}
    />
  ));

export const filterSheets = {
  sheetSort: opened(undefined, (sheet) => (
    <SortSheet
      sorts={orderLists.available.sorts!}
      inForce="new_first"
      apply={ignore}
      close={() => sheet?.dismiss()}
    />
  )),
  sheetFilter: opened(390, (sheet) => (
    <SingleValueFilter
      values={orderLists.bidding.filters!}
      inForce="all"
      apply={ignore}
      close={() => sheet?.dismiss()}
    />
  )),
  sheetActivity: writerFilter(435, false),
  sheetWriters: writerFilter(345, true),
  sheetSubject: subjectFilter(false, 1),
  sheetSubjects: subjectFilter(true, 2),
};
