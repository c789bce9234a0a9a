import { PixelRatio } from 'react-native';
import { themeColors } from './colors';
import { fonts } from './fonts';
import type { Palette } from './palette';
import { type Styles, themedStyles } from './themedStyles';

const SIZES = [10, 12, 14, 16, 18, 20, 24, 26, 30] as const;
const LINE_SPACE = 8;
/** What a large system text size may add at most, so that lines keep their height. */
const MAX_GROWTH = 2;

const systemScale = PixelRatio.getFontScale();

export const scaled = (size: number, fontScale = systemScale) =>
  Math.min(fontScale * size, size + MAX_GROWTH);

type Face = keyof typeof fonts;
type TypeStyle = (typeof fonts)[Face] & { fontSize: number; lineHeight: number };

/** `fs10Regular` to `fs30Bold`. */
const typeScale = Object.fromEntries(
  SIZES.flatMap((size) =>
    Object.entries(fonts).map(([name, face]) => [
      `fs${size}${name}`,
      { ...face, fontSize: scaled(size), lineHeight: size + LINE_SPACE },
    ]),
  ),
) as Record<`fs${(typeof SIZES)[number]}${Face}`, TypeStyle>;

const build = ({ pick, ...colors }: Palette) =>
  ({
    ...typeScale,
    fw400: fonts.Regular,

    txtCenter: { textAlign: 'center' },
    textCenter: { textAlign: 'center' },
    txtEnd: { textAlign: 'right' },
    textRight: { textAlign: 'right' },
    uppercase: { textTransform: 'uppercase' },
    lowercase: { textTransform: 'lowercase' },
    capitalize: { textTransform: 'capitalize' },
    txtUnderline: {
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
      textDecorationColor: themeColors.btnPrimaryLight,
    },
    txtUnderlineLink: { textDecorationLine: 'underline' },

    txtUI1: { color: colors.ui1 },
    txtUI2: { color: colors.ui2 },
    txtUI3: { color: colors.ui3 },
    txtUI4: { color: colors.ui4 },
    txtUI5: { color: colors.ui5 },
    txtUI6: { color: colors.ui6 },
    txtUI7: { color: colors.ui7 },
    txtUI8: { color: colors.ui8 },
    txtUI9: { color: colors.ui9 },
    txtUI10: { color: colors.ui1 },
    txtUIBlackAndWhite: { color: pick(themeColors.black, themeColors.white) },
    txtBlack: { color: pick(themeColors.black, themeColors.white) },
    txtDark: { color: pick(themeColors.darktext, themeColors.white) },
    txtPrimary: { color: colors.primary },
    txtWhite: { ...fonts.Regular, color: colors.btnText },
    txtUIWhite: { ...fonts.Regular, color: themeColors.white },
    txtGray: { ...fonts.Regular, color: pick(themeColors.escrow, themeColors.white) },
    txtRed: { color: colors.danger },
    txtPurple: { color: colors.purpleText },
    txtGreen: { color: colors.success },
    txtYellow: { color: colors.warning },
    promoCodePercent: { color: colors.success },
    txtStatValue: { color: themeColors.statValue },
    whiteCardText: { color: themeColors.statValue },

    tabSwitchText: {
      ...fonts.Regular,
      color: pick(themeColors.darkUI7, themeColors.lightUI7),
      fontSize: 16,
      lineHeight: 24,
    },
    fileName: { ...fonts.Regular, color: colors.ui1, fontSize: 15, lineHeight: 25 },
    messageTimeText: {
      ...fonts.Regular,
      color: colors.ui4,
      fontSize: scaled(12),
      lineHeight: 20,
    },
    chatMessageText: {
      ...fonts.Regular,
      color: colors.primary,
      fontSize: scaled(14),
      lineHeight: 22,
      paddingHorizontal: 6,
    },
    chatRightTxt: {
      ...fonts.Regular,
      color: colors.primary,
      fontSize: scaled(12),
      lineHeight: 20,
    },
  }) satisfies Styles;

export const txtStyle = themedStyles<ReturnType<typeof build>>(build);
