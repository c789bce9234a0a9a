import { StyleSheet } from 'react-native';
import { themeColors as named } from '../colors';
import type { Palette } from '../palette';
import { bottomLine } from '../shapes';
import type { Styles } from '../themedStyles';

export const dividers = ({ pick, ...colors }: Palette) =>
  ({
    accDivider: { width: 1, height: 20, backgroundColor: '#D0D3DB' },
    orderCardDivider: { width: 1, height: 12, backgroundColor: colors.ui5 },
    bidDivider: { height: 30, backgroundColor: '#F4F4F6' },
    grayLine: { width: 1, height: 8, marginLeft: 8, marginRight: 8, backgroundColor: colors.ui6 },
    newGrayLine: {
      width: 1,
      height: 8,
      marginLeft: 8,
      marginRight: 8,
      backgroundColor: colors.ui5,
    },
    verticalLine: {
      width: 1,
      height: '60%',
      marginStart: 8,
      marginEnd: 8,
      backgroundColor: colors.ui5,
    },

    dividerColor: { backgroundColor: colors.ui5 },
    line: { flex: 1, borderWidth: 0.5, borderColor: colors.ui5 },
    separator: {
      alignSelf: 'center',
      width: 10,
      height: 2,
      backgroundColor: pick(named.escrow, named.white),
    },
    separator_new: {
      height: StyleSheet.hairlineWidth,
      backgroundColor: pick('rgb(200, 199, 204)', named.darkUI6),
    },
    newMessageLine: { height: 1, backgroundColor: colors.purpleText },
    grayStripe: { width: '100%', height: 1, marginTop: 16, backgroundColor: colors.ui6 },
    digressionHeader: { height: 12, backgroundColor: colors.ui9 },

    borderStyle: { borderTopWidth: 0, borderBottomWidth: 0, borderColor: colors.ui6 },
    borderTop: { borderTopWidth: 0, borderColor: colors.ui6 },
    borderBottom: { borderBottomWidth: 0, borderColor: colors.ui6 },
    radioBorder: bottomLine,
  }) satisfies Styles;
