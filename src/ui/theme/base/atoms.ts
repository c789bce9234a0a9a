import type { ViewStyle } from 'react-native';
import { themeColors } from '../colors';
import type { Palette } from '../palette';
import type { Styles } from '../themedStyles';

/** One style for each step, called by the prefix and the step: `mt8`. */
function steps<Prefix extends string, const Step extends number, Style extends ViewStyle>(
  prefix: Prefix,
  values: readonly Step[],
  style: (value: Step) => Style,
) {
  return Object.fromEntries(values.map((value) => [`${prefix}${value}`, style(value)])) as Record<
    `${Prefix}${Step}`,
    Style
  >;
}

const percent = (value: number) => ({ width: `${value}%` as const });

const spacing = {
  ...steps('m', [16], (margin) => ({ margin })),
  ...steps(
    'mt',
    [
      0, 2, 4, 5, 6, 8, 10, 12, 13, 14, 15, 16, 18, 20, 22, 24, 25, 28, 30, 32, 34, 38, 40, 44, 48,
      54, 60, 67,
    ],
    (marginTop) => ({ marginTop }),
  ),
  ...steps(
    'mb',
    [2, 4, 8, 10, 12, 13, 16, 20, 30, 40, 50, 60, 80, 90, 96, 100],
    (marginBottom) => ({ marginBottom }),
  ),
  ...steps('ms', [0, 4, 5, 8, 10, 12, 15, 16, 20], (marginStart) => ({ marginStart })),
  ...steps('me', [0, 4, 5, 6, 8, 10, 12, 15, 16, 20, 24, 32], (marginEnd) => ({ marginEnd })),
  ...steps('mv', [8, 10, 12, 16, 20, 30, 40], (marginVertical) => ({ marginVertical })),
  ...steps('mh', [8, 10, 12, 16, 20, 24, 30, 40, 90], (marginHorizontal) => ({ marginHorizontal })),
  ...steps('p', [4, 8, 12, 16, 20], (padding) => ({ padding })),
  ...steps('pt', [2, 4, 5, 8, 10, 12, 15, 16, 20, 22, 24, 30], (paddingTop) => ({ paddingTop })),
  ...steps('pb', [5, 8, 10, 12, 14, 16, 20, 25, 30], (paddingBottom) => ({ paddingBottom })),
  ...steps('ps', [5, 8, 10, 12, 15], (paddingStart) => ({ paddingStart })),
  ...steps('pe', [10, 20], (paddingEnd) => ({ paddingEnd })),
  ...steps('pv', [2, 5, 8, 10, 12, 16, 20, 25, 30, 35], (paddingVertical) => ({ paddingVertical })),
  ...steps('ph', [0, 4, 5, 8, 10, 12, 16, 20, 38, 50], (paddingHorizontal) => ({
    paddingHorizontal,
  })),
};

const sizes = {
  ...steps('fl', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], (flex) => ({ flex })),
  ...steps('width', [100, 90, 80, 70, 65, 60, 50, 48, 47, 46, 40, 30, 25, 20, 10], percent),
  width86: percent(84),
  width32: { width: 32 },
  height100: { height: '100%' },
  container: { flex: 1 },
  posRel: { position: 'relative' },
} as const;

const corners = {
  br8: { borderRadius: 8 },
  br4: { borderRadius: 12 },
  brTL: { borderTopLeftRadius: 4 },
  brTR: { borderTopRightRadius: 4 },
  brTop4: { borderTopLeftRadius: 4, borderTopRightRadius: 3 },
  brTop4Left: { borderTopLeftRadius: 3, borderTopRightRadius: 4 },
  brBottom4: { borderBottomLeftRadius: 4, borderBottomRightRadius: 3 },
  brBottom4Left: { borderBottomLeftRadius: 3, borderBottomRightRadius: 4 },
};

/** Where two places are named, the first is the horizontal one and the second the vertical one. */
const placement = {
  jcs: { justifyContent: 'flex-start' },
  jcc: { justifyContent: 'center' },
  jce: { justifyContent: 'flex-end' },
  jcb: { justifyContent: 'space-between' },
  as: { alignItems: 'flex-start' },
  ac: { alignItems: 'center' },
  ae: { alignItems: 'flex-end' },

  displayRow: { flexDirection: 'row' },
  itemsCenter: { flexDirection: 'row', alignItems: 'center' },
  containerCenter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rowCenter: { flexDirection: 'row', justifyContent: 'center' },
  rowCenterCenter: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  rowCenterEnd: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
  rowEndCenter: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },

  flexCenter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  flexEndCenter: { alignItems: 'flex-end', justifyContent: 'center' },
  flex1StartStart: { flex: 1, alignItems: 'flex-start', justifyContent: 'flex-start' },
  flex1StartCenter: { flex: 1, alignItems: 'flex-start', justifyContent: 'center' },
  flex1CenterStart: { flex: 1, alignItems: 'center', justifyContent: 'flex-start' },
  flex1CenterCenter: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  flex1CenterEnd: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  flex1EndCenter: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  flex1EndEnd: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
  flex4StartCenter: { flex: 4, alignItems: 'flex-start', justifyContent: 'center' },
} as const;

const fills = ({ pick, ...colors }: Palette) => ({
  bgUI1: { backgroundColor: colors.ui1 },
  bgUI3: { backgroundColor: colors.ui3 },
  bgUI5: { backgroundColor: colors.ui5 },
  bgUI6: { backgroundColor: colors.ui6 },
  bgUI7: { backgroundColor: colors.ui7 },
  bgUI8: { backgroundColor: colors.ui8 },
  bgUI9: { backgroundColor: colors.ui9 },
  background: { backgroundColor: colors.ui9 },
  containerWhite: { flex: 1, backgroundColor: colors.ui9 },
  bgInput: { backgroundColor: colors.translucent },
  bgAuth: { backgroundColor: pick(themeColors.btnPrimaryLight, themeColors.darkUI9) },
  bgChatRight: { backgroundColor: pick('#DBDFF1', '#292E40') },
  buttonBlue: { backgroundColor: colors.primary },
  bgWhite: { backgroundColor: '#FFFFFF' },
  bgContent: { flex: 1, backgroundColor: themeColors.contentbackground },
});

const borders = ({ ui2, ui3, ui4, ui5, ui6, ui7, primary }: Palette) => ({
  brPrimary: { borderWidth: 1, borderColor: primary },
  borderUI3W2: { borderWidth: 2, borderColor: ui3 },
  borderUI6W2: { borderWidth: 2, borderColor: ui6 },
  borderPrimaryW2: { borderWidth: 2, borderColor: primary },
  borderUI6New: { borderWidth: 1, borderColor: primary },
  borderStyleUI5: { borderWidth: 0, borderColor: ui5 },
  borderUI6: { borderWidth: 0, borderColor: ui6 },
  borderUI7: { borderWidth: 0, borderColor: ui7 },
  borderTopUI6: { borderTopWidth: 1, borderColor: ui6 },
  borderBottomUI6: { borderBottomWidth: 1, borderColor: ui6 },
  borderCenter: { borderRightWidth: 1, borderColor: ui6 },
  borderVerticalRight: { borderRightWidth: 1, borderColor: ui6 },
  brUI2: { borderColor: ui2 },
  brUI4: { borderColor: ui4 },
  brUI5: { borderColor: ui5 },
  brUI6: { borderColor: ui6 },
  brUIPrimary: { borderColor: primary },
});

/** Styles that set one thing, or a small fixed set, and say so by their name. */
export const atoms = (colors: Palette) =>
  ({
    ...spacing,
    ...sizes,
    ...corners,
    ...placement,
    ...fills(colors),
    ...borders(colors),
  }) satisfies Styles;
