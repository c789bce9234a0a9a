import type { ReactNode } from 'react';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

const SIZE = 200;

/** The one ink of a picture; its shapes differ in opacity only. */
export type Ink = '#42445A' | 'white';

/** The fills that the shapes of a picture share, each running from its top to its bottom edge. */
export function paints(ink: Ink) {
  const theme = ink === 'white' ? 'dark' : 'light';
  return {
    backdrop: `empty-backdrop-${theme}`,
    card: `empty-card-${theme}`,
    paper: `empty-paper-${theme}`,
    mark: `empty-mark-${theme}`,
    wall: `empty-wall-${theme}`,
  };
}

export const fillWith = (id: string) => `url(#${id})`;

interface PictureProps {
  ink: Ink;
  /** 201 sets everything half a point further right. */
  width?: 200 | 201;
  children: ReactNode;
}

/** The frame of every picture: a disc that fades in downwards, and the scene in front of it. */
export function Picture({ ink, width = SIZE, children }: PictureProps) {
  const ids = paints(ink);
  return (
    <Svg width={width} height={SIZE} viewBox={`${(SIZE - width) / 2} 0 ${width} ${SIZE}`}>
      <Defs>
        <Fade id={ids.backdrop} color={ink} from={0} to={0.15} />
        <Fade id={ids.card} color={ink} from={0.7} to={0.1} />
        <Fade id={ids.paper} color={ink} from={0.72} to={0.1} />
        <Fade id={ids.mark} color={ink} from={1} to={0} />
        <Fade id={ids.wall} color="white" from={0.29} to={0} />
      </Defs>
      <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} fill={fillWith(ids.backdrop)} />
      {children}
    </Svg>
  );
}

interface FadeProps {
  id: string;
  color: string;
  from: number;
  to: number;
}

function Fade({ id, color, from, to }: FadeProps) {
  return (
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor={color} stopOpacity={from} />
      <Stop offset="1" stopColor={color} stopOpacity={to} />
    </LinearGradient>
  );
}
