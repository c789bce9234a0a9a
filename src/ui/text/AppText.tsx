import { useTheme } from '@react-navigation/native';
import { Text, type TextProps } from 'react-native';
import { textLook, type TextSize, type TextTone, type TextWeight } from './textLook';

export interface AppTextProps extends Omit<TextProps, 'numberOfLines'> {
  size?: TextSize;
  weight?: TextWeight;
  tone?: TextTone;
  /** Screen readers find the parts of a screen by their headings. */
  heading?: boolean;
  center?: boolean;
  /** The most lines it takes; what is longer ends in an ellipsis. */
  lines?: number;
}

/** Every plain text of the app. `style` is for its place, not for its looks. */
export function AppText({
  size = 14,
  weight = 'regular',
  tone = 'main',
  heading = false,
  center = false,
  lines,
  style,
  ...rest
}: AppTextProps) {
  const { dark } = useTheme();
  const look = textLook(dark, size, weight, tone, center);
  return (
    <Text
      // The sizes include the system's text size already, up to a limit.
      allowFontScaling={false}
      accessibilityRole={heading ? 'header' : undefined}
      numberOfLines={lines}
      style={style ? [look, style] : look}
      {...rest}
    />
  );
}
