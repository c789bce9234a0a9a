import { StyleSheet, View, type ViewProps } from 'react-native';

/** The place of a row in a list. A browser lays it out and paints it apart from the other rows. */
export function ListCell({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, styles.apart]} />;
}

const styles = StyleSheet.create({
  apart: {
    contain: 'layout style paint',
    // The ring around the row that has the focus.
    overflowClipMargin: 8,
  } as object,
});
