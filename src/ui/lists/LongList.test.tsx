/** @jest-environment jsdom */
import { render } from '@testing-library/react';
import { ScrollView, type ScrollViewProps, StyleSheet, Text } from 'react-native';
import { LongList } from './LongList';

/** Joins styles as the scroller of a sheet does. More than two are an error in development. */
function SheetScroller({ contentContainerStyle, ...props }: ScrollViewProps) {
  const style = Array.isArray(contentContainerStyle)
    ? StyleSheet.compose(...(contentContainerStyle as [object, object]))
    : contentContainerStyle;
  return <ScrollView {...props} contentContainerStyle={style} />;
}

test('a list can be drawn in the scroller of a sheet', () => {
  const { getByText } = render(
    <LongList
      data={[]}
      renderItem={() => null}
      ListEmptyComponent={<Text>Nothing here</Text>}
      renderScrollComponent={(props) => <SheetScroller {...props} />}
    />,
  );
  expect(getByText('Nothing here')).toBeTruthy();
});
