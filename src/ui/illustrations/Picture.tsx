import { type ReactNode, useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

const SIZE = 200;
/** Points. On a lower screen the picture gives way to the texts and the button below it. */
const LOW = 640;
const SMALL = 0.6;

/** The one ink of a picture; its shapes differ in opacity only. */
export type Ink = '#42445A' | 'white';

/** The fills that the shapes of a picture share, each running from its top to its bottom edge. */
export interface Fills {
  card: string;
  paper: string;
  mark: string;
  wall: string;
}

interface PictureProps {
  ink: Ink;
  /** 201 moves the drawing half a point to the right. */
  width?: 200 | 201;
  wallColor?: string;
  children: (fills: Fills) => ReactNode;
}

/** The frame of every picture: a disc that fades in downwards, and the scene in front of it. */
export function Picture({ ink, width = SIZE, wallColor = 'white', children }: PictureProps) {
  // Each picture needs an id of its own: a browser takes the first gradient with that id on the
  // page.
  const id = useId();
  const { height } = useWindowDimensions();
  const scale = height < LOW ? SMALL : 1;
  const fill = (name: string) => `url(#${id}${name})`;
  return (
    <Svg
      width={width * scale}
      height={SIZE * scale}
      viewBox={`${(SIZE - width) / 2} 0 ${width} ${SIZE}`}
    >
      <Defs>
        <Fade id={`${id}backdrop`} color={ink} from={0} to={0.15} />
        <Fade id={`${id}card`} color={ink} from={0.7} to={0.1} />
        <Fade id={`${id}paper`} color={ink} from={0.72} to={0.1} />
        <Fade id={`${id}mark`} color={ink} from={1} to={0} />
        <Fade id={`${id}wall`} color={wallColor} from={0.29} to={0} />
      </Defs>
      <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} fill={fill('backdrop')} />
      {children({
        card: fill('card'),
        paper: fill('paper'),
        mark: fill('mark'),
        wall: fill('wall'),
      })}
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
