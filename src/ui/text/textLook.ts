import { StyleSheet, type TextStyle } from 'react-native';
import { themeColors } from '@/ui/theme/colors';
import { darkPalette, lightPalette, type Palette } from '@/ui/theme/palette';
import { txtStyle } from '@/ui/theme/txtStyle';

export type TextSize = 10 | 12 | 14 | 16 | 18 | 20 | 24 | 26 | 30;
export type TextWeight = 'regular' | 'semibold' | 'bold';

const tones = {
  /** What stands out on a grey surface. */
  strong: ({ pick }: Palette) => pick(themeColors.black, themeColors.white),
  main: ({ ui1 }: Palette) => ui1,
  /** Text that explains the main text. */
  second: ({ ui2 }: Palette) => ui2,
  /** What may be overlooked; too pale for anything that must be read. */
  faint: ({ ui4 }: Palette) => ui4,
  primary: ({ primary }: Palette) => primary,
  success: ({ success }: Palette) => success,
  warning: ({ warning }: Palette) => warning,
  danger: ({ danger }: Palette) => danger,
  purple: ({ purpleText }: Palette) => purpleText,
  /** On a filled button. */
  onButton: ({ btnText }: Palette) => btnText,
  /** On a colour that is the same in both themes. */
  white: () => themeColors.white,
  onBright: () => themeColors.black,
  /** A word within another text keeps that text's colour. */
  inherit: () => undefined,
};
export type TextTone = keyof typeof tones;

export const toneColor = (tone: TextTone, palette: Palette) => tones[tone](palette);

const faces = { regular: 'Regular', semibold: 'SemiBold', bold: 'Bold' } as const;
const looks = new Map<string, TextStyle>();

/** One registered style for each combination, made when it is first drawn. */
export function textLook(
  dark: boolean,
  size: TextSize,
  weight: TextWeight,
  tone: TextTone,
  center: boolean,
): TextStyle {
  const name = `${dark} ${size} ${weight} ${tone} ${center}`;
  const known = looks.get(name);
  if (known) return known;
  const color = toneColor(tone, dark ? darkPalette : lightPalette);
  const look: TextStyle = {
    ...txtStyle(dark)[`fs${size}${faces[weight]}`],
    ...(color && { color }),
    ...(center && { textAlign: 'center' }),
  };
  StyleSheet.create({ look });
  looks.set(name, look);
  return look;
}
