import { StyleSheet } from 'react-native';

/** The places of what the editors of the steps have in common. */
export const stepStyles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 12, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Two selectors side by side. */
  tabs: { flexDirection: 'row', gap: 12 },
  infoSheet: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 8 },
  aboveSave: { marginTop: 8 },
});
