import { isIOS } from '@/core/isIOS';
import { useDidMountEffect } from '@/ui/useDidMountEffect';
import { ActivityFilter } from './ActivityFilter';
import { AllWriterFilters, type AllWriterFiltersProps } from './AllWriterFilters';
import type { SheetResult } from './sortTables';
import { useKeyboardVisible } from './useKeyboardVisible';

const HEIGHT_ABOVE_KEYBOARD = 400;
const HEIGHT_WITHOUT_KEYBOARD = 620;

interface WriterFilterSheetProps extends AllWriterFiltersProps {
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
  useDidMountEffect(() => {
    if (!isIOS) setHeight(isKeyboardVisible ? HEIGHT_ABOVE_KEYBOARD : HEIGHT_WITHOUT_KEYBOARD);
  }, [isKeyboardVisible]);

  return mainFilter ? (
    <AllWriterFilters
      filterProps={filterProps}
      setHeight={setHeight}
      close={close}
      applyAll={applyAll}
    />
  ) : (
    <ActivityFilter filterProps={filterProps} applyInvite={applyInvite} />
  );
}
