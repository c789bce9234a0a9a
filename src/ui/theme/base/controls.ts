import { themeColors as named } from '../colors';
import type { Palette } from '../palette';
import { centred, circle, edge, panel } from '../shapes';
import type { Styles } from '../themedStyles';

/** Square and round buttons, icon boxes, radio buttons and ticks. */
export const controls = ({ pick, ...colors }: Palette) =>
  ({
    closeBtn: {
      ...edge(pick(named.lightUI6, named.darkUI5)),
      width: 32,
      height: 32,
      borderRadius: 8,
      backgroundColor: colors.ui8,
    },
    filterCloseBtn: {
      ...edge(pick(named.lightUI6, named.darkUI5)),
      width: 32,
      height: 32,
      borderRadius: 8,
      backgroundColor: colors.ui8,
    },
    closeGraveContainer: {
      ...panel(colors.ui8, colors.ui5),
      ...centred,
      position: 'absolute',
      top: 10,
      right: 10,
      width: 24,
      height: 24,
    },
    bottomSheetCloseGrave: { ...panel(colors.ui8, colors.ui5), ...centred, width: 24, height: 24 },
    headerIconContainer: {
      ...centred,
      width: 24,
      height: 24,
      marginLeft: 4,
      borderRadius: 12,
      backgroundColor: colors.ui2,
    },
    releasePaymentMoreBtn: { ...panel(colors.ui7, colors.ui5), ...centred, width: 48, height: 48 },
    changeValueContainer: {
      ...centred,
      ...edge(colors.ui5),
      width: 48,
      height: 48,
      borderRadius: 8,
      backgroundColor: colors.ui7,
    },
    biddingBtn: {
      ...centred,
      width: 48,
      height: 48,
      borderRadius: 12,
      backgroundColor: colors.ui9,
    },
    chageSizeButton: {
      ...panel(colors.ui9, colors.ui5),
      ...centred,
      width: 40,
      height: 40,
      marginLeft: 8,
    },
    changeSourceBut: {
      ...panel(colors.ui8, colors.ui5),
      ...centred,
      width: 40,
      height: 40,
      marginLeft: 8,
    },
    btnShrtlisted: { ...panel(colors.ui8, colors.ui5), ...centred, minWidth: 40, minHeight: 40 },
    instructionBackBtn: {
      ...panel(colors.ui8, colors.ui5),
      ...centred,
      marginLeft: 16,
      padding: 6,
    },

    buttonIconContainer9: { backgroundColor: colors.ui7 },
    iconBg: { ...centred, bottom: 2, width: 28, height: 28, borderRadius: 20 },
    iconDownload: { ...edge('#B2B2B2'), padding: 7, borderRadius: 50 },
    boxMore: { ...edge('#D1D5DB'), paddingVertical: 3, paddingHorizontal: 3, borderRadius: 12 },
    msgIcon: { padding: 10, borderRadius: 50, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
    signBox: { ...centred, ...circle(45), backgroundColor: 'rgba(255, 255, 255, 0.1)' },
    socButtonComp: {
      ...centred,
      ...circle(48),
      padding: 13,
      borderWidth: 1,
      borderColor: named.darkUI2,
      backgroundColor: named.white,
    },
    socButtonContainer: { flexDirection: 'row', justifyContent: 'space-between', width: '50%' },

    radioButton: {
      ...edge(colors.primary),
      flexDirection: 'row',
      alignItems: 'center',
      width: '48.5%',
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 8,
    },
    customRadioButton: { ...centred, ...circle(20), borderWidth: 2, borderColor: colors.ui5 },
    aroundSelect: { ...centred, ...circle(20), borderWidth: 2, borderColor: colors.ui5 },
    doteRadio: { ...circle(10), backgroundColor: colors.primary },
    pointerSelect: circle(10),
    checkBoxInvited: {
      ...centred,
      width: 24,
      height: 24,
      marginRight: 8,
      borderRadius: 12,
      backgroundColor: colors.primary,
    },
  }) satisfies Styles;
