import { StyleSheet } from 'react-native';
import { scaled } from '@/ui/theme/txtStyle';

/** Wide enough for a date at 16 points with its icon. */
const DATE = 148;
export const PANEL_GAP = 12;

/** Styles that the editors of several steps share. */
export const stepStyles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 12, gap: PANEL_GAP },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  /** Two selectors side by side, or one below the other where that would cut a date. */
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tab: { flexGrow: 1, flexBasis: (DATE / 16) * scaled(16) },
  infoSheet: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 8 },
  aboveSave: { marginTop: 8 },
});
