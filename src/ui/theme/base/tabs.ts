import { isIOS } from '@/core/isIOS';
import { themeColors as named } from '../colors';
import { fonts } from '../fonts';
import type { Palette } from '../palette';
import { centred, circle, edge, panel } from '../shapes';
import type { Styles } from '../themedStyles';

export const tabs = ({ pick, ...colors }: Palette) =>
  ({
    tabsContainerStyle: { justifyContent: 'center', backgroundColor: colors.ui7 },
    tabStyle: { borderBottomWidth: 1, borderColor: colors.ui7, backgroundColor: colors.ui7 },
    activeTabStyle: {
      borderWidth: 0,
      borderBottomWidth: 1,
      borderColor: named.primaryHovered,
      backgroundColor: colors.ui7,
    },
    tabUI9: { borderBottomWidth: 1, borderColor: colors.ui6, backgroundColor: colors.ui9 },
    tabUI9Active: {
      borderWidth: 0,
      borderBottomWidth: 1,
      borderColor: named.primaryHovered,
      backgroundColor: colors.ui9,
    },
    tabIndicatorStyle: { height: 1, backgroundColor: named.primaryHovered },
    tabTextStyle: { ...fonts.Regular, paddingVertical: 5, fontSize: 14, color: colors.ui2 },
    activeTabTextStyle: { color: named.primaryHovered },

    tabBadgeContainerStyle: { ...centred, minWidth: 24, backgroundColor: colors.purple },
    activeTabBadgeContainerStyle: {
      ...centred,
      minWidth: 24,
      borderRadius: 50,
      backgroundColor: colors.purple,
    },
    tabBadgeStyle: {
      minWidth: isIOS ? 16 : 20,
      borderRadius: 9,
      textAlign: 'center',
      fontSize: 12,
      color: named.white,
    },
    activeTabBadgeStyle: { fontSize: 12, color: named.white },
    tabBarCustomView: {
      ...circle(8),
      position: 'absolute',
      right: -1.5,
      backgroundColor: colors.purple,
    },

    tab: { ...edge(colors.ui5), marginStart: 20, marginEnd: 20 },
    tabActive: { paddingHorizontal: 15, borderBottomWidth: 2, borderColor: colors.primary },
    activeTab: { flex: 1, borderBottomWidth: 0, borderColor: named.primary },
    shortlistedTab: {
      ...centred,
      flex: 1,
      height: 35,
      paddingVertical: 7,
      paddingHorizontal: 4,
      borderBottomWidth: 0.5,
      borderColor: named.gray,
    },
    textTabs: {
      textTransform: 'uppercase',
      fontSize: 13,
      fontWeight: '500',
      color: named.biddingTabs,
    },
    activeTabText: { color: named.primary },
    lastOrdersTab: {
      width: '100%',
      height: 40,
      marginTop: 5,
      backgroundColor: pick(named.lightUI9, '#1D2736'),
    },
    orderTabButton: { ...panel(colors.ui7, colors.ui5), width: '49%', height: 40 },

    writerFilesContainer: { justifyContent: 'center', minHeight: 30 },
    writerFilesTabStyle: { backgroundColor: colors.ui8, borderColor: colors.ui5 },
    writerFilesTabTextStyle: { paddingVertical: 3, fontSize: 14, color: colors.ui1 },
    writerFilesTabActiveTextStyle: { paddingVertical: 3, fontSize: 14, color: colors.ui1 },
  }) satisfies Styles;
