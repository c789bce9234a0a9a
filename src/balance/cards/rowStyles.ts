import { StyleSheet } from 'react-native';

/** A band across the screen, as all lists of money have it. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 13,
    paddingHorizontal: 16,
  },
  facts: { flex: 1, gap: 8 },
  sums: { alignItems: 'flex-end', gap: 4 },
});
