import type { Palette } from '../palette';
import { edge, panel } from '../shapes';
import type { Styles } from '../themedStyles';

/** Marks of a chosen row or card. */
export const selection = (colors: Palette) =>
  ({
    listCardSelectedBorder: { borderWidth: 1, borderColor: colors.primary },
    selectedInviteBr: { borderWidth: 1, borderColor: colors.primary },
    borderPrimary: { borderWidth: 1, borderColor: colors.primary },
    selectedCard: { borderWidth: 2, borderColor: colors.success },
    deactivateActiveConfirm: { borderColor: colors.primary },
    borderNoSelectedReason: { ...edge(colors.ui6), marginTop: 8, borderRadius: 12 },
    feedbackSelected: panel(colors.ui6, colors.ui5),
  }) satisfies Styles;
