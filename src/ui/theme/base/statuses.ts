import { themeColors as named } from '../colors';
import type { Palette } from '../palette';
import { centred } from '../shapes';
import type { Styles } from '../themedStyles';

/** The names in capitals are fills, which cards look up by the status of the record. */
export const statuses = ({ pick, ...colors }: Palette) =>
  ({
    orderCardStatus: { ...centred, paddingVertical: 3, paddingHorizontal: 4, borderRadius: 100 },
    BIDDING: { backgroundColor: colors.primary },
    OPENED: { backgroundColor: colors.primary },
    IN_PROGRESS: { backgroundColor: colors.warning },
    COMPLETED: { backgroundColor: colors.success },
    AVAILABLE: { backgroundColor: colors.success },
    CANCELED: { backgroundColor: pick(named.btnDangerLight, named.btnCancelDark) },
    EXPIRED: { backgroundColor: pick(named.btnDangerLight, named.btnCancelDark) },
    DECLINED: { backgroundColor: pick(named.btnDangerLight, named.btnCancelDark) },
    UNCONFIRMED: { backgroundColor: colors.purple },
    DRAFT: { backgroundColor: colors.ui2 },
    CLOSED: { backgroundColor: pick('rgba(0, 0, 0, 0.1)', 'rgba(246, 248, 250, 0.1)') },
    ARCHIVED: { backgroundColor: '#F6F8FA' },
    PROBATION: { marginTop: 5, backgroundColor: 'rgba(234, 168, 68, 0.1)' },

    approved: { backgroundColor: 'rgba(130, 207, 63, 0.2)' },
    incomplete: { backgroundColor: 'rgba(62, 137, 243, 0.1)' },
    updated: { backgroundColor: 'rgba(245, 166, 35, 0.2)' },
    orderInvited: { backgroundColor: colors.primary },
    orderPrivate: { backgroundColor: colors.ui2 },
    orderSpam: { backgroundColor: colors.danger },

    orderHeaderStatus: {
      ...centred,
      marginLeft: 8,
      paddingVertical: 3,
      paddingHorizontal: 4,
      borderRadius: 100,
      backgroundColor: colors.warning,
    },
    orderInProgressBut: { backgroundColor: colors.warning },
    orderCanceledBut: { backgroundColor: colors.cancel },
    orderCompleteBut: { backgroundColor: colors.complete },
    orderBiddingBut: { backgroundColor: colors.primary },
    orderDraftBut: {
      ...centred,
      width: 45,
      height: 24,
      marginLeft: 8,
      borderRadius: 12,
      backgroundColor: colors.ui2,
    },

    disabled: { opacity: 0.5, backgroundColor: colors.ui6 },
    btnDisabled: { backgroundColor: colors.ui6 },
    blueDisabled: { opacity: 0.5, backgroundColor: colors.ui4 },
    disabledHire: { backgroundColor: colors.ui5 },
    inactive: { opacity: 0.9, backgroundColor: '#E9EDF3' },
  }) satisfies Styles;
