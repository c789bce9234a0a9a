import type { Palette } from '../palette';
import { centred, circle, panel } from '../shapes';
import type { Styles } from '../themedStyles';

export const progress = ({ pick, ...colors }: Palette) =>
  ({
    progressBarNew: {
      width: '100%',
      padding: 8,
      borderRadius: 100,
      backgroundColor: pick('rgba(71, 99, 209, 0.1)', 'rgba(122, 142, 245, 0.1)'),
    },
    progressBarNewIns: { height: 8, borderRadius: 10, backgroundColor: colors.primary },
    progressBarNewSuccess: { backgroundColor: colors.success },
    rateLineEmpty: { width: '100%', height: 8, backgroundColor: colors.ui9 },
    rateLinePercent: { height: 8, backgroundColor: colors.yellow },

    preSlider: { height: 6, borderRadius: 50, backgroundColor: colors.success },
    paidCircle: { ...circle(12), backgroundColor: colors.success },
    releaseCircle: { ...circle(12), backgroundColor: colors.warning },
    sliderContainer: {
      flex: 1,
      justifyContent: 'center',
      alignItems: 'stretch',
      marginLeft: -2,
      marginRight: 5,
    },
    percentBoxContainer: {
      ...panel(colors.ui6, colors.ui6),
      ...centred,
      width: '100%',
      height: 48,
    },
    pulseAnimationComp: { position: 'absolute', top: 3.9, left: -3.9, zIndex: 1 },

    paginationDot: { ...circle(12), backgroundColor: colors.ui5 },
    paginationDotActive: { backgroundColor: colors.ui1 },
    swiperDot: { width: 12, height: 12, margin: 3, borderRadius: 6 },
    filterSortBurgerContainer: { alignItems: 'center', width: '100%', height: 10 },
    filterSortBurger: { width: 56, height: 4, borderRadius: 2, backgroundColor: colors.ui3 },
  }) satisfies Styles;
