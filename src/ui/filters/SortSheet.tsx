import { useRef, useState } from 'react';
import { translate } from '@/core/texts';
import { useCloseThis } from '@/ui/sheet/useCloseThis';
import { FilterSheet } from './FilterSheet';
import {
  type ListValues,
  rowsOf,
  type SheetResult,
  type SheetRow,
  type SortValue,
} from './listValues';
import { OptionList } from './OptionList';

const APPLY_DELAY_MS = 500;

interface SortSheetProps {
  sorts: ListValues;
  inForce?: SortValue;
  apply: (result: SheetResult) => void;
  close: () => void;
}

/** The ways to sort a list. A tap applies one of them and closes the sheet. */
export function SortSheet({ sorts, inForce, apply, close }: SortSheetProps) {
  const closeThis = useCloseThis(close);
  const waiting = useRef<SheetRow>(null);
  const [picked, setPicked] = useState<SortValue>();

  const sortPressed = (row: SheetRow) => {
    const isFirst = waiting.current === null;
    waiting.current = row;
    setPicked(row.value);
    if (!isFirst) return;
    setTimeout(() => {
      // The last tap counts when there were several.
      const { value, text } = waiting.current ?? row;
      waiting.current = null;
      apply({ [sorts.parameter]: value, isSort: true, title: text });
      closeThis();
    }, APPLY_DELAY_MS);
  };

  return (
    <FilterSheet title={translate('INVITE.SORT_BY')}>
      <OptionList rows={rowsOf(sorts)} marked={[inForce]} busy={picked} pressed={sortPressed} />
    </FilterSheet>
  );
}
