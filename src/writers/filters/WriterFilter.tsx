import { isIOS } from '@/core/isIOS';
import { GroupedFilter } from '@/ui/filters/GroupedFilter';
import type { SheetResult } from '@/ui/filters/listValues';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { useKeyboardVisible } from '@/ui/useKeyboardVisible';
import { ActivityFilter } from './ActivityFilter';
import { choiceOf, resultOf, type WriterFilterProps, writerFilterGroups } from './writerFilters';

const HEIGHT_ABOVE_KEYBOARD = 400;
const HEIGHT_WITHOUT_KEYBOARD = 620;

/** The sheet's height with the list of filters, after one was applied or left. */
const listHeights = { applied: 345, left: isIOS ? 345 : 330 };

interface WriterFilterSheetProps {
  /** The values in force. */
  filterProps?: WriterFilterProps | null;
  /** Asks the sheet around it for a height in points. */
  setHeight: (height: number) => void;
  close: () => void;
  /** Gets the values of all filters. */
  applyAll: (result: SheetResult) => void;
  /** Offers all filters, and not only the last activity. */
  mainFilter: boolean;
  /** Gets the last activity. */
  applyInvite: (result: SheetResult) => void;
}

/** The filter sheet of the lists of writers. */
export function WriterFilter({
  mainFilter,
  filterProps,
  setHeight,
  close,
  applyAll,
  applyInvite,
}: WriterFilterSheetProps) {
  const isKeyboardVisible = useKeyboardVisible();
  useChangeEffect(() => {
    if (!isIOS) setHeight(isKeyboardVisible ? HEIGHT_ABOVE_KEYBOARD : HEIGHT_WITHOUT_KEYBOARD);
  }, [isKeyboardVisible]);

  return mainFilter ? (
    <GroupedFilter
      groups={writerFilterGroups()}
      inForce={choiceOf(filterProps)}
      heights={listHeights}
      setHeight={setHeight}
      close={close}
      apply={(choice, saveDefault) => applyAll(resultOf(choice, saveDefault))}
    />
  ) : (
    <ActivityFilter filterProps={filterProps} applyInvite={applyInvite} />
  );
}
