import { useRef, useState } from 'react';
import { Constants } from '@/core/constants';
import { FilterButton } from '@/ui/filters/FilterButton';
import { filterOptions } from '@/ui/filters/filterOptions';
import { OptionFilter } from '@/ui/filters/OptionFilter';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import type { useWriters } from './useWriters';

const label = 'Subject';
const config = { maxHeight: '85%', paramName: 'subjects', isMultiple: false, label } as const;

const subjects = () => filterOptions(Constants.directoryValue?.subjects);

type SubjectBarProps = Pick<ReturnType<typeof useWriters>, 'subject' | 'filterBySubject'>;

/** Narrows the directory to the writers of one subject. */
export function SubjectBar({ subject, filterBySubject }: SubjectBarProps) {
  const sheet = useRef<SheetHandle>(null);
  const [options, setOptions] = useState(subjects);
  const applied = subject === undefined ? [] : [subject];
  const open = () => {
    // The directory may have come after the list.
    setOptions(subjects);
    sheet.current?.present();
  };
  return (
    <>
      <FilterButton
        applied={applied.length > 0}
        countBadge={applied.length}
        label={label}
        pressed={open}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap="90%">
        <OptionFilter
          key={subject}
          filterData={options}
          config={config}
          appliedRes={applied}
          apply={(filter, values) => {
            sheet.current?.dismiss();
            void filterBySubject(filter, values);
          }}
        />
      </AppBottomSheet>
    </>
  );
}
