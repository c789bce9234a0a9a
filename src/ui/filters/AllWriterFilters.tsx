import { useState } from 'react';
import { View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { ApplyFooter } from './ApplyFooter';
import { FilterSheet } from './FilterSheet';
import { ResetButton } from './ResetButton';
import { SortItem } from './SortItem';
import type { SheetResult } from './sortTables';
import {
  choiceOf,
  noChoice,
  resultOf,
  type WriterFilterName,
  writerFilterNames,
  type WriterFilterProps,
  writerFilters,
} from './writerFilters';
import { WriterFilterValues } from './WriterFilterValues';

const CLOSE_DELAY_MS = 1500;
const AFTER_APPLY = 345;
const AFTER_BACK = isIOS ? 345 : 330;
const heights = { types: 625, subjects: 625, languages: 350, activity: 395 };

export interface AllWriterFiltersProps {
  /** The values in force. */
  filterProps?: WriterFilterProps | null;
  /** Asks the sheet around it for a height in points. */
  setHeight: (height: number) => void;
  close: () => void;
  /** Gets the values of all filters. */
  applyAll: (result: SheetResult) => void;
}

/** All filters of the writers: a list of them, and behind each row the values it offers. */
export function AllWriterFilters({
  filterProps,
  setHeight,
  close,
  applyAll,
}: AllWriterFiltersProps) {
  const [stored, setStored] = useState(() => choiceOf(filterProps));
  /** The ticks; they count once their own Apply has stored them. */
  const [marked, setMarked] = useState(stored);
  const [isFirstFilter] = useState(() => !hasValues(stored));
  const [open, setOpen] = useState<WriterFilterName | null>(null);
  const [saveDefault, setSaveDefault] = useState(true);
  const [applying, setApplying] = useState(false);

  const selectTypeFilter = (name: WriterFilterName) => {
    easeOnIOS();
    setOpen(name);
    setHeight(heights[name]);
  };
  const showList = (height: number) => {
    easeOnIOS();
    setOpen(null);
    setHeight(height);
  };
  const resetStep = () => {
    if (isFirstFilter) setMarked(stored);
    showList(AFTER_BACK);
  };
  const resetAll = () => {
    easeOnIOS();
    setStored(noChoice);
    setMarked(noChoice);
  };
  const applyStored = () => {
    setApplying(true);
    applyAll(resultOf(stored, saveDefault));
    setTimeout(close, CLOSE_DELAY_MS);
  };

  if (open) {
    const store = (values: (number | string)[], height: number) => {
      setStored({ ...stored, [open]: values });
      setMarked({ ...marked, [open]: values });
      showList(height);
    };
    return (
      <WriterFilterValues
        name={open}
        marked={marked[open]}
        setMarked={(values) => setMarked({ ...marked, [open]: values })}
        apply={(values) => store(values, AFTER_APPLY)}
        reset={() => store([], AFTER_BACK)}
        back={resetStep}
      />
    );
  }
  return (
    <FilterSheet
      title={translate('ORDERS.FILTER_BY')}
      end={hasValues(stored) && <ResetButton label={translate('Reset_all')} pressed={resetAll} />}
    >
      <View>
        {writerFilterNames.map((name) => (
          <SortItem
            key={name}
            item={{ text: translate(writerFilters[name]) }}
            pressed={() => selectTypeFilter(name)}
            arrow="single"
            type={name === 'activity' ? 'single' : 'multi'}
            activity={name === 'activity'}
            extraBadgeValue={stored[name]}
          />
        ))}
      </View>
      <ApplyFooter
        pressed={applyStored}
        saveDefault={saveDefault}
        setSaveDefault={setSaveDefault}
        applying={applying}
      />
    </FilterSheet>
  );
}

const hasValues = (choice: typeof noChoice) =>
  writerFilterNames.some((name) => choice[name].length > 0);
