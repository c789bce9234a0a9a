import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { LegendListRef } from '@legendapp/list/react-native';
import { Fragment, type ReactElement, useEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { LongList } from '../lists/LongList';
import { useSheetAround } from '../sheet/sheetContext';
import { OptionRow, type SheetOption } from './OptionRow';
import type { RightControlType } from './RightControl';

interface OptionListProps<Row> {
  rows: Row[];
  /** The values of the marked rows. */
  marked: readonly unknown[];
  /** The value of a row that is being applied. */
  busy?: unknown;
  pressed: (row: Row) => void;
  arrow?: RightControlType;
  /** Shown when there are no rows. */
  empty?: ReactElement;
  style?: ViewStyle;
  contentContainerStyle?: ViewStyle;
}

/** The rows of a sheet from which one or several are picked. */
export function OptionList<Row extends SheetOption & { value: unknown }>({
  rows,
  marked,
  busy,
  pressed,
  arrow,
  empty,
  ...look
}: OptionListProps<Row>) {
  const list = useRef<LegendListRef>(null);
  const renderScroller = useBottomSheetScrollableCreator();
  const isSheetFixed = useSheetAround()?.isFixed;

  // A search starts at its first result.
  useEffect(() => {
    void list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [rows.length]);

  const option = (row: Row) => {
    const selected = marked.includes(row.value);
    const isBusy = busy === row.value;
    // Rows without a mark stay the same objects, so that a tap draws little of the list again.
    const item = selected || isBusy ? { ...row, selected, busy: isBusy } : row;
    return <OptionRow item={item} pressed={pressed} arrow={arrow} />;
  };

  // A sheet as high as its content has few rows, and needs all of them to know its height.
  if (!isSheetFixed) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" {...look}>
        {rows.map((row) => (
          <Fragment key={String(row.value)}>{option(row)}</Fragment>
        ))}
        {rows.length === 0 && empty}
      </ScrollView>
    );
  }
  return (
    <LongList
      ref={list}
      data={rows}
      keyExtractor={({ value }) => String(value)}
      renderItem={({ item }) => option(item)}
      renderScrollComponent={renderScroller}
      ListEmptyComponent={empty}
      maintainVisibleContentPosition={false}
      keyboardShouldPersistTaps="handled"
      {...look}
    />
  );
}
