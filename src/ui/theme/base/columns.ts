import type { Palette } from '../palette';
import { centred, edge } from '../shapes';
import type { Styles } from '../themedStyles';

/** Rows and the columns in them, whose widths are fixed. */
export const columns = (colors: Palette) =>
  ({
    itemRow: { flexDirection: 'row' },
    cardTop: { flexDirection: 'row' },
    cardBottom: { flexDirection: 'row', marginTop: 10 },
    appRateCont: { flexDirection: 'row', padding: 20 },
    deltaCont: { ...centred, flexDirection: 'row', marginStart: 5 },
    headerRightContainer: { ...centred, flexDirection: 'row', paddingEnd: 20 },
    navBarRightStyle: { ...centred, flexDirection: 'row', paddingEnd: 19 },
    rightIconFlag: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'flex-end',
    },

    leftSide: { width: '15%', alignItems: 'flex-start', justifyContent: 'center' },
    rightSide: { width: '85%', alignItems: 'flex-start', justifyContent: 'center' },
    leftCont: { width: '80%', alignItems: 'flex-end', justifyContent: 'center' },
    rightCont: { width: '20%', alignItems: 'flex-end', justifyContent: 'center' },
    text: { width: '80%', alignItems: 'flex-start', paddingStart: 5 },
    arrow: { width: '20%', flexDirection: 'row' },
    statsItem: { width: '25%', alignItems: 'center' },
    columTitleFirst: { width: '26%' },
    namePayType: { width: '26%' },
    columTitle: { width: '35%', alignItems: 'flex-end', justifyContent: 'center' },
    amountPayType: {
      width: '35%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
    },
    onboardingView: { width: '85%', alignItems: 'center' },
    personalInfoCont: { width: '90%', flexDirection: 'row', marginTop: 12, paddingHorizontal: 16 },

    stepNumber: {
      ...centred,
      width: 30,
      height: 30,
      borderRadius: 10,
      fontSize: 14,
      fontWeight: '500',
    },
    qrCode: { ...edge(colors.ui6), padding: 8 },
    smallSoc: { position: 'absolute', bottom: 5, right: 5 },
    feedbackEmoji: { paddingVertical: 8, paddingHorizontal: 4 },
  }) satisfies Styles;
