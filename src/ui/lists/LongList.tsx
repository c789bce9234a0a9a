import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import type { ReactNode, Ref } from 'react';

export interface LongListProps<Row> extends Omit<
  LegendListProps<Row>,
  'data' | 'renderItem' | 'children' | 'extraData' | 'recycleItems'
> {
  ref?: Ref<LegendListRef>;
  data: readonly Row[];
  renderItem: (row: { item: Row }) => ReactNode;
}

/**
 * Draws only the rows near the window. Rows are used again for other records: one that keeps a
 * state of its own needs the record's id as its `key`. Rows bring their own distance from the sides:
 * in a browser the content knows no `paddingHorizontal`.
 */
export function LongList<Row>(props: LongListProps<Row>) {
  // The rows are drawn again when `extraData` changes, not when `renderItem` does.
  return <LegendList {...props} recycleItems extraData={props.renderItem} />;
}
