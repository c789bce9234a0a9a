import { StyleSheet, type ViewStyle } from 'react-native';
import type { TextSize, TextTone } from '@/ui/text/textLook';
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
    padding: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
    borderRadius: 4,
  },
  icon48: { padding: 10 },
  icon40: { padding: 8 },
  icon32: { padding: 4 },
  icon24: { padding: 4 },
});

interface SizeLook {
  body?: ViewStyle;
  label: TextSize;
  glyph: number;
  box?: ViewStyle;
}

interface ColorLook {
  body?: ViewStyle;
  label: TextTone;
  glyph: string;
  box?: ViewStyle;
}

/** What a size means for the body, the label, the glyph and its box. */
export function sizeLook(size: ButtonSize | undefined, { btnStyles }: ThemeStyles): SizeLook {
  switch (size) {
    case 48:
      return {
        body: btnStyles.btn48,
        label: 16,
        glyph: 16,
        box: buttonStyles.icon48,
      };
    case 40:
      return {
        body: btnStyles.btn40,
        label: 16,
        glyph: 14,
        box: buttonStyles.icon40,
      };
    case 32:
      return {
        body: btnStyles.btn32,
        label: 14,
        glyph: 14,
        box: buttonStyles.icon32,
      };
    case 24:
      return {
        body: btnStyles.btn24,
        label: 14,
        glyph: 10,
        box: buttonStyles.icon24,
      };
    default:
      return { body: undefined, label: 16, glyph: 20, box: undefined };
  }
}

/** What a colour name means for the body, the label and the glyph. */
export function colorLook(
  color: ButtonColor | undefined,
  { baseStyles, btnStyles, colors }: ThemeStyles,
): ColorLook {
  switch (color) {
    case 'primary':
    case 'blue':
      return { body: btnStyles.btnBlue, label: 'onButton', glyph: colors.btnText };
    case 'green':
      return { body: btnStyles.btnGreen, label: 'onButton', glyph: colors.btnText };
    case 'gray':
      return { body: btnStyles.btnGray7, label: 'strong', glyph: colors.btnText };
    case 'neutral6':
      return { body: btnStyles.btnGray6, label: 'main', glyph: colors.btnText };
    case 'neutral7':
      return { body: btnStyles.btnGray7, label: 'main', glyph: colors.ui1 };
    case 'neutral9':
      return {
        body: btnStyles.btnGray9,
        label: 'main',
        glyph: colors.ui1,
        box: baseStyles.buttonIconContainer9,
      };
    default:
      return { body: undefined, label: 'strong', glyph: colors.btnText };
  }
}
