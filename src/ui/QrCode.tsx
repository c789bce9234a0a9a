import { useEffect, useState } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';
import { handleError } from '@/core/failures/errorHandler';
import { themeColors } from './theme';

/** What a camera needs around the code to find it. */
const BORDER = 4;

function draw(text: string) {
  try {
    const { data, size } = encode(text, { border: BORDER });
    const marks = data.flatMap((row, y) => row.map((isDark, x) => isDark && `M${x} ${y}h1v1h-1z`));
    return { size, path: marks.filter(Boolean).join('') };
  } catch (failure) {
    // The text itself may be a secret.
    console.log('QR code', failure instanceof Error && failure.name);
    return undefined;
  }
}

interface QrCodeProps {
  text: string;
  size: number;
  label: string;
}

/** A text that another device reads with its camera; dark on light in both themes. */
export function QrCode({ text, size, label }: QrCodeProps) {
  const [code] = useState(() => draw(text));

  useEffect(() => {
    if (!code) handleError({ message: 'Failed to generate QR-code' });
  }, [code]);

  if (!code) return null;
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${code.size} ${code.size}`}
      accessibilityRole="image"
      accessibilityLabel={label}
    >
      <Rect width={code.size} height={code.size} fill={themeColors.white} />
      <Path d={code.path} fill={themeColors.black} />
    </Svg>
  );
}
