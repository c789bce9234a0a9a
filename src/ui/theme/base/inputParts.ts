import { themeColors as named } from '../colors';
import type { Palette } from '../palette';
import { bottomLine, centred, panel } from '../shapes';
import type { Styles } from '../themedStyles';

/** What stands around and inside an input: labels, icons and the cells of a code. */
export const inputParts = ({ pick, ...colors }: Palette) =>
  ({
    inputTitle: { marginTop: 16, marginStart: 16, color: colors.ui2 },
    inputLabel: { position: 'relative', marginStart: 16 },
    inputLabelNew: { fontSize: 13, color: 'rgba(3, 3, 3, 0.4)' },
    inputValue: { marginTop: 5, fontSize: 16, color: pick(named.darktext, colors.ui1) },
    inputItem: { ...bottomLine, paddingBottom: 5, backgroundColor: pick(named.white, colors.ui7) },
    inputStart: { width: '90%' },
    inputEnd: { width: '10%', alignItems: 'flex-end', justifyContent: 'center' },
    itemField: { paddingVertical: 10, paddingStart: 15, paddingEnd: 30 },

    newInputImg: { paddingStart: 35 },
    InputImgStart: { position: 'absolute', top: 12, left: 25, zIndex: 999 },
    InputIconStart: { position: 'absolute', top: 12, left: 28, zIndex: 999 },
    countryInputIcon: { position: 'absolute', top: 16, left: 28, zIndex: 999 },
    InputImgPassEnd: { position: 'absolute', top: 12, right: 28, zIndex: 999 },
    InputImgEnd: { position: 'absolute', top: 16, right: 28, zIndex: 999 },
    InputImgMulti: { position: 'absolute', bottom: 8, right: 28, zIndex: 999 },
    cardIconBlock: { position: 'absolute', top: 12, left: 8 },
    arrowPicker: { position: 'absolute', top: 12, right: 10 },
    greenCheckContainer: { position: 'absolute', top: 24, right: 10 },

    codeContainer: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      borderBottomWidth: 0,
      borderColor: named.lightgray,
    },
    cell: {
      ...panel(colors.translucent, colors.translucent),
      ...centred,
      width: 48,
      height: 48,
      textAlign: 'center',
      color: pick(named.gray, named.orLineDark),
    },
    focusCell: { borderWidth: 1, borderColor: colors.primary },
    focusCellError: { borderWidth: 1, borderColor: colors.danger },
    codeCont: {
      ...panel(colors.translucent, colors.ui5),
      ...centred,
      flexDirection: 'row',
      marginTop: 10,
      padding: 12,
    },
    tapToCopy: {
      marginTop: 10,
      opacity: 0.5,
      textAlign: 'center',
      textTransform: 'uppercase',
      fontSize: 11,
      color: '#828A99',
    },
    cvvOnCard: {
      position: 'absolute',
      bottom: 20,
      left: 25,
      width: 120,
      height: 60,
      backgroundColor: 'transparent',
    },
    cvvOnCardInputTitle: { fontSize: 10, color: named.white },
  }) satisfies Styles;
