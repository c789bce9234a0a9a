import { GroupedFilter } from '@/ui/filters/GroupedFilter';
import type { AvailableOrdersFilter } from './availableFilter';
import { availableFilterGroups, choiceOf, resultOf } from './availableFilterGroups';

const LIST_HEIGHT = 430;

/** With `saveDefault` the list starts with this filter from now on. */
export type JobsFilterResult = AvailableOrdersFilter & { saveDefault: boolean };

interface JobsFilterProps {
  /** The filter in force. */
  filterProps: Partial<AvailableOrdersFilter>;
  /** Asks the sheet around it for a height in points. */
  setHeight: (height: number) => void;
  close: () => void;
  applyAll: (filter: JobsFilterResult) => void;
}

/** The sheet in which a writer narrows the available orders. */
export function JobsFilter({ filterProps, setHeight, close, applyAll }: JobsFilterProps) {
  return (
    <GroupedFilter
      groups={availableFilterGroups()}
      inForce={choiceOf(filterProps)}
      heights={{ applied: LIST_HEIGHT, left: LIST_HEIGHT }}
      setHeight={setHeight}
      close={close}
      apply={(choice, saveDefault) => applyAll({ ...resultOf(choice), saveDefault })}
    />
  );
}
