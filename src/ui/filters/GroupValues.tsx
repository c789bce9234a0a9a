import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { searchable } from '@/ui/search/searchable';
import { SearchBar } from '@/ui/search/SearchBar';
import { AppText } from '@/ui/text/AppText';
import { ApplyFooter } from './ApplyFooter';
import type { FilterGroup, FilterValue } from './filterGroups';
import { FilterSheet } from './FilterSheet';
import { OptionList } from './OptionList';
import { ResetButton } from './ResetButton';

interface GroupValuesProps {
  group: FilterGroup;
  marked: FilterValue[];
  setMarked: (values: FilterValue[]) => void;
  /** Gets the ticked values in the order of the list. */
  apply: (values: FilterValue[]) => void;
  reset: () => void;
  back: () => void;
}

export function GroupValues({ group, marked, setMarked, apply, reset, back }: GroupValuesProps) {
  const [options] = useState(() => group.options?.() ?? []);
  const [search, setSearch] = useState('');
  const { title, isSingle = false, isSearched, fields } = group;

  const wanted = searchable(search);
  const found = options.filter(({ text }) => !text || searchable(text).includes(wanted));
  const chosen = fields
    ? marked
    : options.flatMap(({ value }) => (marked.includes(value) ? [value] : []));

  const press = ({ value }: { value: FilterValue }) => {
    easeOnIOS();
    const others = marked.filter((each) => each !== value);
    if (isSingle) setMarked([value]);
    else setMarked(others.length < marked.length ? others : [...marked, value]);
  };

  const resetLabel = `${translate('Reset')} (${chosen.length})`;
  const nothingFound = (
    <AppText tone="second" style={[styles.note, styles.nothing]}>
      {translate('NO_RESULT.NO_RESULT_TITLE')}
    </AppText>
  );
  return (
    <FilterSheet
      title={title}
      back={back}
      end={chosen.length > 0 && <ResetButton label={resetLabel} pressed={reset} />}
    >
      {isSearched && (
        <View style={styles.search}>
          <SearchBar onChangeText={setSearch} />
        </View>
      )}
      {search !== '' && found.length > 0 && (
        <AppText tone="second" style={styles.note}>
          {translate('SEARCH_SCREEN.FOUND')}{' '}
          <AppText weight="bold" tone="inherit">
            {found.length}
          </AppText>{' '}
          {found.length === 1 ? 'result' : 'results'}:
        </AppText>
      )}
      {fields ? (
        fields(marked, setMarked)
      ) : (
        <OptionList
          rows={found}
          marked={marked}
          pressed={press}
          arrow={isSingle ? 'default' : 'multi'}
          empty={nothingFound}
          style={styles.list}
        />
      )}
      <ApplyFooter pressed={() => apply(chosen)} />
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  search: { marginTop: -8 },
  note: { paddingHorizontal: 16, paddingBottom: 8 },
  nothing: { paddingVertical: 24, textAlign: 'center' },
  list: { maxHeight: 450 },
});
