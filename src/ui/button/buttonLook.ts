import { StyleSheet } from 'react-native';
import type { ThemeStyles } from '@/ui/theme';

export type ButtonSize = 48 | 40 | 32 | 24;
export type ButtonColor =
  'primary' | 'blue' | 'green' | 'gray' | 'neutral6' | 'neutral7' | 'neutral9';

export const buttonStyles = StyleSheet.create({
  buttonContainer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    borderRadius: 8,
    height: 48,
  },
  iconContainer: {
    position: 'absolute',
    right: 6,
    top: 6,
    padding: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
    borderRadius: 4,
  },
  icon48: { padding: 10 },
  icon40: { padding: 8 },
  icon32: { padding: 4 },
  icon24: { padding: 4, top: 3 },
});

/** What a size means for the body, the label, the glyph and its box. */
export function sizeLook(size: ButtonSize | undefined, { btnStyles, txtStyles }: ThemeStyles) {
  switch (size) {
    case 48:
      return {
        body: btnStyles.btn48,
        label: txtStyles.fs16Regular,
        glyph: 16,
        box: buttonStyles.icon48,
      };
    case 40:
      return {
        body: btnStyles.btn40,
        label: txtStyles.fs16Regular,
        glyph: 14,
        box: buttonStyles.icon40,
      };
    case 32:
      return {
        body: btnStyles.btn32,
        label: txtStyles.fs14Regular,
        glyph: 14,
        box: buttonStyles.icon32,
      };
    case 24:
      return {
        body: btnStyles.btn24,
        label: txtStyles.fs14Regular,
        glyph: 10,
        box: buttonStyles.icon24,
      };
    default:
      return { body: undefined, label: txtStyles.fs16Regular, glyph: 20, box: undefined };
  }
}

/** What a colour name means for the body, the label and the glyph. */
export function colorLook(
  color: ButtonColor | undefined,
  { baseStyles, btnStyles, txtStyles, colors }: ThemeStyles,
) {
  switch (color) {
    case 'primary':
    case 'blue':
      return { body: btnStyles.btnBlue, label: txtStyles.txtWhite, glyph: colors.btnText };
    case 'green':
      return { body: btnStyles.btnGreen, label: txtStyles.txtWhite, glyph: colors.btnText };
    case 'gray':
      return { body: btnStyles.btnGray7, label: txtStyles.txtBlack, glyph: colors.btnText };
    case 'neutral6':
      return { body: btnStyles.btnGray6, label: txtStyles.txtUI1, glyph: colors.btnText };
    case 'neutral7':
      return { body: btnStyles.btnGray7, label: txtStyles.txtUI1, glyph: colors.ui1 };
    case 'neutral9':
      return {
        body: btnStyles.btnGray9,
        label: txtStyles.txtUI1,
        glyph: colors.ui1,
        box: baseStyles.buttonIconContainer9,
      };
    default:
      return { body: undefined, label: undefined, glyph: colors.btnText };
  }
}
