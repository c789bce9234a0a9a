import { useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { GroupedFilter } from '@/ui/filters/GroupedFilter';
import type { TransactionFilter } from './transactionFilter';
import { choiceOf, resultOf, transactionFilterGroups } from './transactionFilterGroups';

const LIST_HEIGHT = 300;

interface TransactionFilterSheetProps {
  /** The filter in force. */
  filterProps: TransactionFilter;
  /** Asks the sheet around it for a height in points. */
  setHeight: (height: number) => void;
  close: () => void;
  applyAll: (filter: TransactionFilter) => void;
}

/** The sheet in which transactions are narrowed by state, type and days. */
export function TransactionFilterSheet({
  filterProps,
  setHeight,
  close,
  applyAll,
}: TransactionFilterSheetProps) {
  const { isWriter } = useUser();
  const [groups] = useState(() => transactionFilterGroups(isWriter));
  return (
    <GroupedFilter
      groups={groups}
      inForce={choiceOf(filterProps)}
      canSave={false}
      heights={{ applied: LIST_HEIGHT, left: LIST_HEIGHT }}
      setHeight={setHeight}
      close={close}
      apply={(choice) => applyAll(resultOf(choice))}
    />
  );
}
