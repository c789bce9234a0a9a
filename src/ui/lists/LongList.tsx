import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import type { ReactNode, Ref } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';

export interface LongListProps<Row> extends Omit<
  LegendListProps<Row>,
  'data' | 'renderItem' | 'children' | 'extraData' | 'recycleItems'
> {
  ref?: Ref<LegendListRef>;
  data: readonly Row[];
  renderItem: (row: { item: Row }) => ReactNode;
}

/**
 * Draws only the rows near the window. A row's component is reused for other records: if it has a
 * state of its own, it needs the record's id as its `key`. Rows set their own distance from the
 * sides, because the list ignores `paddingHorizontal` in a browser.
 */
export function LongList<Row>({ renderScrollComponent, ...props }: LongListProps<Row>) {
  // A sheet's scroller takes two styles at most, and the list gives it four.
  const renderScroller =
    renderScrollComponent &&
    (({ contentContainerStyle, ...scroller }: ScrollViewProps) =>
      renderScrollComponent({
        ...scroller,
        contentContainerStyle: StyleSheet.flatten(contentContainerStyle),
      }));
  return (
    <LegendList
      {...props}
      recycleItems
      renderScrollComponent={renderScroller}
      // The rows are drawn again when this changes, not when `renderItem` does.
      extraData={props.renderItem}
      // Flattened, since the list cannot read nested ones in a browser.
      style={StyleSheet.flatten([styles.list, props.style])}
      contentContainerStyle={StyleSheet.flatten([styles.content, props.contentContainerStyle])}
    />
  );
}

// Only browsers need this: the list fills the screen, so that a foot below it stands at the end,
// and what is shown without rows can stand in the middle.
const styles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 1 },
  content: { display: 'flex', flexDirection: 'column' },
});
