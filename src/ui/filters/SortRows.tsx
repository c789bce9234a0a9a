import { useRef, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { useCloseThis } from '@/ui/sheet/useCloseThis';
import { FilterSheet } from './FilterSheet';
import { OptionList } from './OptionList';
import { type SheetResult, type SheetRow, sortTable, type SortValue } from './sortTables';

const APPLY_DELAY_MS = 500;

interface SortRowsProps {
  list: string;
  inForce?: SortValue | null;
  apply: (result: SheetResult) => void;
  close: () => void;
}

/** The ways to sort a list. A tap applies one of them and closes the sheet. */
export function SortRows({ list, inForce, apply, close }: SortRowsProps) {
  const closeThis = useCloseThis(close);
  const { isWriter } = useUser();
  const { parameter, rows } = sortTable(list, isWriter);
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
      apply({ [parameter]: value, isSort: true, title: text });
      closeThis();
    }, APPLY_DELAY_MS);
  };

  return (
    <FilterSheet title={translate('INVITE.SORT_BY')}>
      <OptionList rows={rows} marked={[inForce]} busy={picked} pressed={sortPressed} />
    </FilterSheet>
  );
}
