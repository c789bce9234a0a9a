import { themeColors as named } from '../colors';
import type { Palette } from '../palette';
import { centred, circle, edge } from '../shapes';
import type { Styles } from '../themedStyles';

/** A badge is its shape, a height and a fill; markers are the small dots. */
export const badges = ({ pick, ...colors }: Palette) =>
  ({
    badge: { ...centred, minWidth: 22, paddingHorizontal: 7, borderRadius: 12 },
    badger16: { borderRadius: 16 },
    badgeh15: { height: 20, minWidth: 20, paddingVertical: 1, paddingHorizontal: 3 },
    badgeh16: { ...centred, minWidth: 16, minHeight: 16 },
    badgeh20: { ...centred, height: 22, minWidth: 22, paddingVertical: 1, paddingHorizontal: 4 },
    badgeh24: { ...centred, height: 24, minWidth: 24, paddingVertical: 4, paddingHorizontal: 6 },

    badgePurple: { backgroundColor: colors.purple },
    badgeSecondary: { justifyContent: 'center', backgroundColor: colors.purple },
    badgeCrimson: { backgroundColor: named.CrimsonDefault },
    badgeYellow: { backgroundColor: colors.warning },
    badgeGreen: { backgroundColor: colors.success },
    badgeRed: { backgroundColor: pick(named.btnDangerLight, named.btnCancelDark) },
    badgeGray: { backgroundColor: colors.ui2 },
    badgeUI8: { ...edge(colors.ui5), backgroundColor: colors.ui8 },
    badgeUI6: { ...edge(colors.ui5), backgroundColor: colors.ui6 },
    badgePrimary: {
      justifyContent: 'center',
      paddingHorizontal: 4,
      backgroundColor: pick(named.lightButtonPressed, named.darkButtonPressed),
    },
    badgeFavorite: {
      justifyContent: 'center',
      paddingVertical: 4,
      paddingHorizontal: 8,
      backgroundColor: colors.primary,
    },
    badgeFavoritePrimary: { backgroundColor: colors.primary },
    badgeBlueDefault: { backgroundColor: colors.primary },
    badgeBlocked: { backgroundColor: colors.danger },
    badgeBidding: {
      marginStart: 4,
      paddingHorizontal: 6,
      borderRadius: 12,
      backgroundColor: named.secondary,
    },
    iconBadge: { paddingHorizontal: 6, borderRadius: 12, backgroundColor: named.secondary },
    newPromoPercent: {
      marginEnd: 8,
      paddingHorizontal: 8,
      borderRadius: 12,
      backgroundColor: colors.success,
    },
    fileCardStatusBlock: {
      marginRight: 8,
      paddingVertical: 2,
      paddingHorizontal: 8,
      borderRadius: 12,
      backgroundColor: colors.warning,
    },
    applicantStatus: {
      ...centred,
      height: 24,
      paddingVertical: 2,
      paddingHorizontal: 8,
      borderRadius: 12,
      backgroundColor: 'red',
    },

    badgeOrderCard: { ...circle(8), backgroundColor: named.purpleLight, zIndex: 2 },
    listGreenDote: {
      ...circle(8),
      marginRight: 8,
      marginBottom: 4,
      backgroundColor: colors.success,
    },
    filterBadge: {
      ...circle(10),
      position: 'absolute',
      top: -5,
      right: -2,
      backgroundColor: named.secondary,
      zIndex: 99,
    },
    badgeTab: {
      ...centred,
      ...circle(20),
      position: 'absolute',
      top: -5,
      right: -10,
      backgroundColor: named.secondary,
    },
    editbadge: {
      ...centred,
      ...circle(30),
      ...edge('rgba(0, 0, 0, 0.1)'),
      position: 'absolute',
      right: -5,
      backgroundColor: named.white,
      zIndex: 99,
    },
    iconStatus: { position: 'absolute', top: -3, right: -3 },
    unreadBid: { borderLeftWidth: 3, borderColor: named.secondary },
    smallBadge: {},
  }) satisfies Styles;
