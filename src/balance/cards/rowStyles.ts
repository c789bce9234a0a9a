import { StyleSheet } from 'react-native';

/** The rows of all money lists. */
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
