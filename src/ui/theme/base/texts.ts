import { themeColors as named } from '../colors';
import { fonts } from '../fonts';
import type { Palette } from '../palette';
import type { Styles } from '../themedStyles';

/** Texts of a fixed size. */
export const texts = (colors: Palette) =>
  ({
    orderText: { ...fonts.Bold, paddingHorizontal: 5, textTransform: 'uppercase', fontSize: 11 },
    statText: { textAlign: 'center', fontSize: 16, fontWeight: '500', color: named.tertiary },
    statValue: {
      textAlign: 'center',
      textTransform: 'uppercase',
      fontSize: 12,
      color: named.statValue,
    },
    statusBid: { fontSize: 12, color: colors.ui3 },
    link: {
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
      textDecorationColor: named.primary,
      color: named.primary,
    },
    registationTxt: {
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
      textDecorationColor: named.primary,
    },
    descSect: { marginTop: 3, fontSize: 16, lineHeight: 21 },
    desc: { marginStart: 35, fontSize: 13, color: 'rgba(3, 3, 3, 0.4)' },
    btnTxt: { textTransform: 'uppercase', fontWeight: '500', color: '#525966' },
    slide1text: {
      ...fonts.Bold,
      marginTop: 20,
      marginStart: 20,
      marginEnd: 20,
      textAlign: 'center',
      fontSize: 26,
      color: '#393F56',
    },
    deltaTxt: { marginStart: 1, fontSize: 13, color: named.gray },
  }) satisfies Styles;
