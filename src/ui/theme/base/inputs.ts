import { themeColors as named } from '../colors';
import { fonts } from '../fonts';
import type { Palette } from '../palette';
import { edge, panel } from '../shapes';
import type { Styles } from '../themedStyles';

export const inputs = ({ pick, ...colors }: Palette) => {
  const field = {
    ...fonts.Regular,
    ...edge(colors.ui5),
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    fontSize: 16,
    lineHeight: 20,
    color: colors.ui1,
  };
  // The red of the other theme, which is softer here than `danger`.
  const wrong = pick(named.btnDangerDark, named.btnDangerLight);

  return {
    // The border distinguishes an empty field from a disabled one.
    newInput: {
      ...field,
      borderWidth: 1,
      marginStart: 16,
      marginEnd: 16,
      backgroundColor: colors.translucent,
    },
    newFormInstruction: { ...field, backgroundColor: colors.translucent },
    birthPicker: {
      ...field,
      marginStart: 16,
      marginEnd: 16,
      paddingVertical: 0,
      backgroundColor: colors.ui6,
    },
    addFundsInput: {
      ...field,
      marginStart: 16,
      marginEnd: 16,
      backgroundColor: colors.ui6,
      color: colors.ui4,
    },
    depositAmmountInput: {
      ...field,
      marginTop: 2,
      minHeight: 0,
      paddingVertical: 10,
      backgroundColor: colors.ui6,
    },

    reviewCommentInput: {
      ...panel(colors.ui6, colors.ui5),
      paddingTop: 8,
      paddingBottom: 8,
      paddingHorizontal: 12,
      textAlignVertical: 'top',
    },
    righEditorInput: {
      minHeight: 215,
      maxHeight: 215,
      borderRadius: 12,
      borderWidth: 0.5,
      borderColor: colors.ui5,
    },
    bigRighEditorInput: panel(colors.ui6, colors.ui5),
    multiInput: { height: 174, paddingVertical: 8 },
    commentMainInput: { height: 174, paddingVertical: 8 },
    paymentInputStyle: {
      ...panel(colors.ui6, colors.ui5),
      height: 44,
      paddingVertical: 10,
      paddingHorizontal: 10,
      fontSize: 16,
    },
    sourceInput: {
      ...panel(colors.ui6, colors.ui5),
      width: 120,
      height: 40,
      textAlign: 'center',
      color: colors.ui1,
    },
    assignmentSizeInput: { ...panel(colors.ui6, colors.ui5), flex: 1, height: 40 },
    inputRequestRefund: {
      ...panel(colors.ui6, colors.ui5),
      height: 40,
      marginStart: 10,
      marginEnd: 10,
      paddingLeft: 12,
      fontSize: 16,
      color: colors.ui1,
    },
    promoCodeSearchInput: {
      width: '100%',
      marginTop: 2,
      paddingHorizontal: 12,
      borderRadius: 12,
      backgroundColor: colors.ui6,
    },
    textInputChat: { minHeight: 40, fontSize: 16, lineHeight: 22, color: colors.ui1 },
    searchNew: { ...fonts.Regular, fontSize: 14, color: colors.ui1 },
    commentInput: {
      ...panel('#9196B2', colors.ui5),
      height: 5,
      marginTop: 12,
      marginStart: 16,
      marginEnd: 16,
    },
    input: {
      height: 40,
      marginStart: 20,
      marginEnd: 20,
      borderBottomWidth: 0,
      borderColor: named.lightgray,
      fontSize: 15,
      color: '#161F3D',
    },
    otherInput: { height: 40, fontSize: 15, color: '#161F3D' },
    codeInput: { height: 40, marginStart: 0, marginEnd: 0, borderBottomWidth: 0, fontSize: 15 },
    inputPass: {
      marginTop: 20,
      marginStart: 0,
      marginEnd: 0,
      backgroundColor: named.white,
      textAlign: 'center',
    },
    inputAmount: {
      height: 70,
      borderBottomWidth: 2,
      borderColor: '#EAA844',
      fontSize: 32,
      color: named.white,
    },
    whiteBackground: { backgroundColor: pick(named.socBtn, named.darkBtn) },

    inputFocus: { borderWidth: 1, borderColor: colors.primary },
    invalidInput: { borderWidth: 1, borderColor: wrong },
    invalidInputRich: { borderWidth: 0.5, borderColor: wrong, borderBottomWidth: 0 },
    promoErrorInput: edge(colors.danger),
  } satisfies Styles;
};
