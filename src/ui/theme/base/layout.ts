import { isIOS } from '@/core/isIOS';
import { themeColors as named } from '../colors';
import { dimensions, isIphoneWithNotch } from '../dimensions';
import type { Palette } from '../palette';
import { bottomLine, centred, edge, rowApart } from '../shapes';
import type { Styles } from '../themedStyles';

const ABOVE_CONTENT = 255;
const hasNotch = dimensions.fullHeight === 812 || dimensions.fullHeight === 896;
const headerHeight = isIOS && hasNotch ? 88 : 64;
const statusBar = isIOS ? (hasNotch ? 44 : 20) : 0;
const contentHeight = dimensions.fullHeight - ABOVE_CONTENT - headerHeight - statusBar;

/** Containers of screens and of their sections. */
export const layout = ({ pick, ...colors }: Palette) =>
  ({
    content: {
      marginTop: 20,
      minHeight: contentHeight,
      backgroundColor: pick(named.white, colors.ui7),
    },
    authFormContainer: {
      flex: 1,
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      backgroundColor: named.white,
    },
    authBackGroundColor: { backgroundColor: pick(named.primary, named.darkUI9) },
    fixBackground: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      height: 100,
      backgroundColor: named.white,
      zIndex: -1000,
    },
    btnOnBoarding: { position: 'absolute', right: 24, bottom: isIphoneWithNotch() ? 59 : 25 },
    poweredBy: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      height: 80,
      borderTopLeftRadius: 30,
      borderTopRightRadius: 30,
      backgroundColor: colors.primary,
    },
    footer: {
      position: 'relative',
      width: '100%',
      height: 50,
      marginTop: 20,
      marginBottom: 20,
      paddingVertical: 20,
      paddingHorizontal: 20,
    },
    emptyData: {
      ...centred,
      flex: 1,
      width: '100%',
      height: '100%',
      paddingLeft: 17,
      paddingRight: 17,
    },
    noPromoCode: { ...centred, flex: 1, backgroundColor: colors.ui9 },
    containerDate: { width: '100%', height: 360, backgroundColor: colors.ui8 },
    closeButtonContainer: {
      flex: 1,
      flexDirection: 'row',
      paddingHorizontal: 20,
      backgroundColor: colors.ui8,
      borderTopWidth: 0,
      borderBottomWidth: 0,
      borderColor: colors.ui5,
    },
    filesBottomBoard: {
      ...centred,
      position: 'absolute',
      bottom: 0,
      flexDirection: 'row',
      width: '100%',
      paddingHorizontal: 27,
      backgroundColor: colors.ui8,
      borderColor: colors.ui6,
    },
    filesSelectCheckbox: { ...centred, flex: 1, minHeight: 60, marginStart: 16, marginEnd: 0 },
    popoverFile: {
      position: 'relative',
      borderRadius: 12,
      backgroundColor: colors.ui7,
      borderColor: colors.ui6,
    },
    itemPopover: {
      ...edge(colors.ui6),
      flexDirection: 'row',
      alignItems: 'center',
      minWidth: 150,
      minHeight: 38,
      paddingVertical: 8,
      paddingHorizontal: 12,
    },

    wrapperRequestRefund: {
      marginTop: 12,
      paddingVertical: 17,
      paddingHorizontal: 16,
      backgroundColor: colors.ui9,
      borderTopWidth: 0,
      borderBottomWidth: 0,
      borderColor: colors.ui6,
    },
    wrapperTransactionDetails: {
      backgroundColor: colors.ui8,
      borderTopWidth: 0,
      borderColor: colors.ui6,
    },
    paymentDescriptionTransaction: {
      paddingVertical: 12,
      borderBottomWidth: 0,
      borderColor: colors.ui6,
    },
    dateOrderTransactionsDetails: { borderBottomWidth: 0, borderColor: colors.ui6 },
    descriptionTransaction: { borderBottomWidth: 0, borderColor: colors.ui6 },
    assignmentSizeChangeContainer: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: '100%',
      paddingVertical: 12,
      paddingHorizontal: 16,
      borderBottomWidth: 0,
      borderColor: colors.ui6,
    },
    logOutAllDevicesContainer: { ...rowApart, width: '100%', height: 56 },
    signBoxCenter: { ...centred, width: '100%', height: 50, paddingVertical: 10 },
    bidContainer: { paddingVertical: 25, paddingHorizontal: 16, backgroundColor: named.tertiary },
    inviteContainer: {
      alignItems: 'flex-start',
      marginTop: 20,
      marginBottom: 8,
      paddingHorizontal: 20,
    },
    switchItem: { ...centred, marginHorizontal: 20 },
    switcherItem: {
      ...bottomLine,
      alignItems: 'center',
      backgroundColor: pick(named.white, colors.ui7),
    },
    switch: { backgroundColor: named.white },
    twoFactorContainer: { paddingHorizontal: 16 },
    accountHeaderBalance: {},
  }) satisfies Styles;
