import { Circle, G, Path, Rect } from 'react-native-svg';
import { BELL, STAR } from '@/ui/illustrations/shapes';
import { useTones } from './useTones';

interface Place {
  x: number;
  y: number;
}

interface PaperProps extends Place {
  width: number;
  height: number;
  behind?: boolean;
}

/** A sheet of paper or a card, with its shadow 8 below. */
export function Paper({ x, y, width, height, behind = false }: PaperProps) {
  const tones = useTones();
  return (
    <>
      <Rect x={x + 4} y={y + 8} width={width - 8} height={height} rx={14} fill={tones.shadow} />
      <Rect
        x={x}
        y={y}
        width={width}
        height={height}
        rx={12}
        fill={behind ? tones.paperBehind : tones.paper}
      />
    </>
  );
}

interface LineProps extends Place {
  width: number;
  height?: number;
  color?: string;
}

/** A line of text. */
export function Line({ x, y, width, height = 6, color }: LineProps) {
  const { line } = useTones();
  return <Rect x={x} y={y} width={width} height={height} rx={height / 2} fill={color ?? line} />;
}

/** A tick on a disc around the given point. */
export function Tick({ x, y, r }: Place & { r: number }) {
  const { accent, onAccent } = useTones();
  return (
    <G transform={`translate(${x} ${y}) scale(${r / 10})`}>
      <Circle r={10} fill={accent} />
      <Path
        d="M-4.4.4L-1.3 3.5L4.6-3"
        fill="none"
        stroke={onAccent}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

/** A star 28 wide around the given point. */
export function Star({ x, y, scale = 1, color }: Place & { scale?: number; color?: string }) {
  const { warm } = useTones();
  return <Path d={STAR} fill={color ?? warm} transform={`translate(${x} ${y}) scale(${scale})`} />;
}

/** A person's picture in a disc around the given point. */
export function Person({ x, y, r, chosen = false }: Place & { r: number; chosen?: boolean }) {
  const { accent, accentSoft, field, line } = useTones();
  const fill = chosen ? accent : line;
  return (
    <G transform={`translate(${x} ${y}) scale(${r / 20})`}>
      <Circle r={20} fill={chosen ? accentSoft : field} />
      <Circle cy={-4.5} r={6.5} fill={fill} />
      <Path
        d="M-12.8 15.4C-11.5 8.8-6.5 5-0 5S11.5 8.8 12.8 15.4A20 20 0 0 1-12.8 15.4z"
        fill={fill}
      />
    </G>
  );
}

/** A pencil that writes at the given point. */
export function Pencil({ x, y }: Place) {
  const { accent, accentSoft, ink, warm } = useTones();
  return (
    <G transform={`translate(${x} ${y}) rotate(38)`}>
      <Path d="M0 0L-5-11H5z" fill={accentSoft} />
      <Path d="M0 0L-1.8-4H1.8z" fill={ink} />
      <Rect x={-5} y={-36} width={10} height={25} fill={warm} />
      <Path d="M-5-36V-40a3 3 0 0 1 3-3H2a3 3 0 0 1 3 3V-36z" fill={accent} />
    </G>
  );
}

/** A bell around the given point. */
export function Bell({ x, y }: Place) {
  const { accent } = useTones();
  return <Path d={BELL} fill={accent} transform={`translate(${x} ${y}) scale(1.15)`} />;
}
