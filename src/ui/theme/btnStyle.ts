import { themeColors } from './colors';
import type { Palette } from './palette';
import { centred, edge } from './shapes';
import { type Styles, themedStyles } from './themedStyles';

const build = ({ pick, ...colors }: Palette) => {
  const bordered = (backgroundColor: string, borderColor = colors.ui5) => ({
    ...edge(borderColor),
    backgroundColor,
  });

  return {
    btn: { ...centred, borderRadius: 12 },
    btn48: { height: 48, paddingVertical: 12, paddingHorizontal: 16 },
    btn40: { height: 40, paddingVertical: 8, paddingHorizontal: 16 },
    btn32: { height: 32, paddingVertical: 6, paddingHorizontal: 8 },
    btn24: { height: 24, paddingVertical: 2, paddingHorizontal: 8 },

    btnBlue: { backgroundColor: colors.primary },
    btnPrimary: { backgroundColor: colors.primary },
    btnGreen: { backgroundColor: colors.success },
    btnRed: { backgroundColor: colors.danger },
    btnRedDisabled: { backgroundColor: colors.ui5 },
    btnGray: bordered(colors.ui9),
    btnGray9: bordered(colors.ui9),
    btnGray7: bordered(colors.ui7),
    btnGray6: bordered(colors.ui6),
    btnWhite: bordered(pick(themeColors.white, themeColors.darkBtn), '#DFE1E6'),
    btnSecondary: { backgroundColor: themeColors.secondary },
    btnTertiary: { backgroundColor: themeColors.tertiary },
    btnRed2: { backgroundColor: themeColors.myred },
    btnDecline: bordered(themeColors.tertiary, 'rgba(255, 255, 255, 0.2)'),
    backGlColor: { backgroundColor: themeColors.backGlBtn },
    backFBColor: { backgroundColor: themeColors.backFBBtn },
    backAppleColor: { backgroundColor: themeColors.black },

    h50: { height: 48 },
    h44: { height: 50 },
    h40: { height: 40 },
    h30: { height: 30 },

    button: { ...centred, borderRadius: 8, marginStart: 20, marginEnd: 20 },
    button40: { ...centred, borderRadius: 12, marginStart: 20, marginEnd: 20 },
    button30: { ...centred, borderRadius: 12, height: 30 },
    buttonBottom: { ...centred, borderRadius: 12, width: '92%' },
    buttonBottomProceed: { ...centred, width: '100%' },
    buttonNoRadius: { borderRadius: 0 },
    btnRow: { flexDirection: 'row' },
    btnm0: { marginStart: 0, marginEnd: 0 },
    btnm4: { marginStart: 4, marginEnd: 4 },

    btnGateways: {
      ...bordered('rgba(233, 237, 243, 0.8)', '#E1E0E5'),
      borderRadius: 8,
      height: 38,
      width: 175,
    },
    whiteTextBtn: {
      color: themeColors.white,
      fontSize: 14,
      lineHeight: 22,
      textTransform: 'uppercase',
    },
    buttonInvite: {
      ...centred,
      backgroundColor: colors.primary,
      borderRadius: 12,
      height: 30,
      width: '100%',
    },
    closeBtnRefundModal: { ...bordered(colors.ui8), borderRadius: 12, height: 24, width: 24 },
    requestRefundBtn: bordered(colors.ui8),
    orderDetailsBtn: {
      borderColor: '#B2B2B2',
      borderWidth: 0,
      flexDirection: 'row',
      height: 30,
      marginTop: 10,
      paddingHorizontal: 5,
      width: 100,
    },
    thumbFirstCircle: {
      ...centred,
      backgroundColor: colors.warning,
      borderRadius: 50,
      height: 32,
      width: 32,
    },
    thumbSecondCircle: { backgroundColor: colors.ui7, borderRadius: 50, height: 20, width: 20 },
  } satisfies Styles;
};

export const btnStyle = themedStyles<ReturnType<typeof build>>(build);
