import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { ApplyFooter } from '@/ui/filters/ApplyFooter';
import { FilterSheet } from '@/ui/filters/FilterSheet';
import type { SheetResult } from '@/ui/filters/listValues';
import { OptionList } from '@/ui/filters/OptionList';
import { ResetButton } from '@/ui/filters/ResetButton';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { activityOptions } from './activityOptions';
import { choiceOf, type WriterFilterProps } from './writerFilters';

interface ActivityFilterProps {
  filterProps?: WriterFilterProps | null;
  applyInvite: (result: SheetResult) => void;
}

/** Filters writers by when they were last seen. */
export function ActivityFilter({ filterProps, applyInvite }: ActivityFilterProps) {
  const [marked, setMarked] = useState(choiceOf(filterProps).activity[0]);
  const [saveDefault, setSaveDefault] = useState(true);
  const options = activityOptions();
  const chosen = options.find(({ value }) => value === marked);

  const mark = (value?: string) => {
    easeOnIOS();
    setMarked(value);
  };
  const resetInvite = () => mark(undefined);
  const applyAllInvite = () =>
    applyInvite(
      chosen
        ? { saveDefault, activity: chosen.value }
        : { filter: 'all', saveDefault, reset: true },
    );

  const resetLabel = translate('Reset') + (chosen ? ' (1)' : '');
  return (
    <FilterSheet
      title={translate('WRITERS.LAST_ACTIVITY')}
      end={<ResetButton label={resetLabel} pressed={resetInvite} />}
    >
      <OptionList
        rows={options}
        marked={[marked]}
        pressed={({ value }) => mark(value)}
        style={styles.list}
      />
      <ApplyFooter
        pressed={applyAllInvite}
        saveDefault={saveDefault}
        setSaveDefault={setSaveDefault}
      />
    </FilterSheet>
  );
}

const styles = StyleSheet.create({ list: { maxHeight: 450 } });
