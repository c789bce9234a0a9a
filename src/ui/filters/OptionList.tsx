import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import type { FlatListProps } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import type { RightControlType } from './RightControl';
import { SortItem, type SortItemRow } from './SortItem';
import { useIsSheetFixed } from './useIsSheetFixed';

interface OptionListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'renderItem'> {
  rows: Row[];
  /** The values of the marked rows. */
  marked: readonly unknown[];
  /** The value of a row that is being applied. */
  busy?: unknown;
  pressed: (row: Row) => void;
  arrow?: RightControlType;
}

/** The rows of a sheet from which one or several are picked. */
export function OptionList<Row extends SortItemRow & { value: unknown }>({
  rows,
  marked,
  busy,
  pressed,
  arrow,
  ...rest
}: OptionListProps<Row>) {
  // Rows without a mark stay the same objects, so that a tap draws little of a long list again.
  const marksOf = (row: Row) =>
    busy === row.value || marked.includes(row.value)
      ? { ...row, selected: marked.includes(row.value), busy: busy === row.value }
      : row;
  // In a sheet as high as its content, the sheet's own list would count as all of that.
  const List = (useIsSheetFixed() ? BottomSheetFlatList : FlatList) as ComponentType<
    FlatListProps<Row>
  >;
  return (
    <List
      data={rows}
      extraData={[marked, busy]}
      keyExtractor={({ value }) => String(value)}
      renderItem={({ item }) => <SortItem item={marksOf(item)} pressed={pressed} arrow={arrow} />}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      {...rest}
    />
  );
}
