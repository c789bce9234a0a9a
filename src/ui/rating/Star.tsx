import { useId } from 'react';
import Svg, { Defs, LinearGradient, Polygon, Stop } from 'react-native-svg';

const POINTS = '12.5,0 15.5,8 24,9.5 17,15.5 18.5,24 12.5,20 6.5,24 8,15.5 1,9.5 9.5,8';

interface StarProps {
  filled?: boolean;
  halfFilled?: boolean;
  /** How much of a partly filled star is filled, from 0 to 1. */
  fillLevel?: number;
  size: number;
  color: string;
  emptyColor: string;
}

/** One star: full, empty, or filled from the left up to a fraction of its width. */
export function Star({ filled, halfFilled, fillLevel = 0, size, color, emptyColor }: StarProps) {
  const gradient = useId();
  const partly = !filled && halfFilled;
  const plain = filled ? color : emptyColor;
  return (
    <Svg width={size} height={size} viewBox="0 0 25 24">
      {partly && (
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="0">
            <Stop offset={fillLevel} stopColor={color} />
            <Stop offset={fillLevel} stopColor={emptyColor} />
          </LinearGradient>
        </Defs>
      )}
      <Polygon points={POINTS} fill={partly ? `url(#${gradient})` : plain} />
    </Svg>
  );
}
