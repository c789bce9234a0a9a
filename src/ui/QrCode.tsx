import { useEffect, useState } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { encode } from 'uqr';
import { showProblem } from '@/core/failures/errorHandler';
import { log } from '@/core/log';
import { themeColors } from './theme';

/** The white border that cameras need to find the code. */
const BORDER = 4;

/** A little higher than its row, so that no white line shows between two rows. */
const HEIGHT = 1.04;

/** The dark stretches of a row. */
function lineOf(row: boolean[], y: number) {
  const dark = row.map((isDark) => (isDark ? '1' : '0')).join('');
  return [...dark.matchAll(/1+/g)]
    .map(({ index, 0: { length } }) => `M${index} ${y}h${length}v${HEIGHT}h-${length}z`)
    .join('');
}

function draw(text: string) {
  try {
    const { data, size } = encode(text, { border: BORDER });
    return { size, path: data.map(lineOf).join('') };
  } catch (failure) {
    log('Draw a QR code', failure);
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
    if (!code) showProblem('Failed to generate QR-code');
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
