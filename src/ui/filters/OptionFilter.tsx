import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/button/Button';
import { EmptyList } from '@/ui/illustrations';
import { searchable } from '@/ui/search/searchable';
import { useThemeStyles } from '@/ui/theme';
import { useDebounced } from '../useDebounced';
import type { FilterOption } from './filterOptions';
import { FilterSearch } from './FilterSearch';
import { FilterSheet } from './FilterSheet';
import { OptionList } from './OptionList';
import { ResetButton } from './ResetButton';

const SEARCH_DELAY_MS = 500;
/** The space that the floating button needs below the last row. */
const BUTTON_ROOM = 56;

const sheetColors = {
  dark: ['rgba(34, 36, 43, 1)', 'rgba(34, 36, 43, 0)'],
  light: ['rgba(255, 255, 255, 1)', 'rgba(255, 255, 255, 0)'],
} as const;

interface FilterConfig {
  /** The height of the list. */
  maxHeight: DimensionValue;
  /** The name under which the server knows the filter. */
  paramName: string;
  isMultiple: boolean;
  label: string;
}

interface NewFilterBottomSheetProps {
  filterData: FilterOption[];
  config: FilterConfig;
  /** Gets the query, such as "subjects=3,17", with the values in it; null alone for no filter. */
  apply: (query: string | null, values?: number[]) => void;
  /** The values in force. */
  appliedRes?: number[] | null;
}

/** A list of options to search and to choose one or several from. */
export function OptionFilter({
  filterData,
  config: { maxHeight, paramName, isMultiple, label },
  apply,
  appliedRes,
}: NewFilterBottomSheetProps) {
  const { dark } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const [marked, setMarked] = useState(appliedRes ?? []);
  const [search, setSearch] = useState('');
  const wanted = searchable(useDebounced(search, SEARCH_DELAY_MS));

  const found = filterData.filter((option) => searchable(option.label).includes(wanted));
  const chosen = filterData.flatMap(({ value }) => (marked.includes(value) ? [value] : []));
  const lowEdge = Math.max(bottom, 16);

  const applyValues = (values: number[]) => {
    if (values.length > 0) apply(`${paramName}=${values.join(',')}`, values);
    else apply(null);
  };

  const pressItem = ({ value }: FilterOption) => {
    setMarked((before) => {
      const kept = isMultiple ? before.filter((each) => each !== value) : [];
      return before.includes(value) ? kept : [...kept, value];
    });
    if (!isMultiple) applyValues([value]);
  };

  const reset = () => {
    setMarked([]);
    apply(null);
  };

  const canReset = Boolean(appliedRes?.length) && chosen.length > 0;
  const resetLabel = isMultiple ? `Reset (${chosen.length})` : 'Reset';
  return (
    <FilterSheet title={label} end={canReset && <ResetButton label={resetLabel} pressed={reset} />}>
      <FilterSearch onChangeText={setSearch} />
      <View style={[styles.area, { maxHeight }]}>
        <OptionList
          rows={found}
          marked={marked}
          pressed={pressItem}
          arrow={isMultiple ? 'multi' : 'default'}
          empty={<EmptyList type="search" resZero />}
          contentContainerStyle={{
            ...styles.rows,
            paddingBottom: isMultiple ? lowEdge + BUTTON_ROOM : lowEdge,
          }}
        />
        <LinearGradient colors={sheetColors[dark ? 'dark' : 'light']} style={styles.fade} />
      </View>
      {isMultiple && found.length > 0 && (
        <Button
          size={48}
          color="blue"
          txt="Apply"
          pressed={() => applyValues(chosen)}
          extraStyles={[styles.button, { bottom: lowEdge }]}
        />
      )}
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  rows: { flexGrow: 1, paddingTop: 8 },
  fade: { position: 'absolute', top: 0, start: 0, end: 0, height: 16, pointerEvents: 'none' },
  button: { position: 'absolute', start: 16, end: 16, width: 'auto' },
});
