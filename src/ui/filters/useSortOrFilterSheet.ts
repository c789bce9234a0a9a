import { useRef, useState } from 'react';
import type { SheetHandle } from '../sheet/AppBottomSheet';

/** The one sheet behind the two buttons above a list: it sorts the rows, or filters them. */
export function useSortOrFilterSheet() {
  const sheet = useRef<SheetHandle>(null);
  const [isFilter, setFilter] = useState(false);
  const open = (filter: boolean) => {
    setFilter(filter);
    sheet.current?.present();
  };
  return {
    sheet,
    isFilter,
    openSort: () => open(false),
    openFilter: () => open(true),
    close: () => sheet.current?.dismiss(),
    setHeight: (height: number) => sheet.current?.snapToPosition(height),
  };
}
