import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useTones } from '@/ui/animations/useTones';

/** A new order, or one of the existing ones. */
export type InviteOption = 1 | 2;

const SIZE = 64;

type Tones = ReturnType<typeof useTones>;

const Lines = ({ x, y, tones }: { x: number; y: number; tones: Tones }) => (
  <G fill={tones.line}>
    {[16, 16, 10].map((width, row) => (
      <Rect key={row} x={x} y={y + row * 5} width={width} height={2} rx={1} />
    ))}
  </G>
);

/** Written pages, locked for everybody else. */
const NewOrder = ({ tones }: { tones: Tones }) => (
  <>
    <Rect x={15} y={18} width={24} height={32} rx={3} fill={tones.accentSoft} />
    <Rect x={21} y={14} width={26} height={36} rx={3} fill={tones.paper} />
    <Lines x={26} y={27} tones={tones} />
    <Circle cx={47} cy={17} r={9} fill={tones.accent} />
    <Path
      d="M44 16v-2a3 3 0 0 1 6 0v2"
      fill="none"
      stroke={tones.onAccent}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
    <Rect x={42.5} y={15.6} width={9} height={6.6} rx={1.6} fill={tones.onAccent} />
  </>
);

/** A head and shoulders; x and y are the center of the head. */
const Person = ({ x, y, fill }: { x: number; y: number; fill: string }) => (
  <G fill={fill}>
    <Circle cx={x} cy={y} r={4} />
    <Path d={`M${x - 7} ${y + 12}a7 7 0 0 1 14 0z`} />
  </G>
);

/** A letter with somebody's portrait, and others beside it who get none. */
const ExistingOrder = ({ tones }: { tones: Tones }) => (
  <>
    <Person x={10} y={26} fill={tones.accentSoft} />
    <Person x={54} y={26} fill={tones.accentSoft} />
    <Path d="M15 30L32 17L49 30V48H15z" fill={tones.accentDeep} />
    <Rect x={20} y={12} width={24} height={28} rx={3} fill={tones.paper} />
    <Person x={32} y={20} fill={tones.accent} />
    <Path d="M15 30L32 42L49 30V49a3 3 0 0 1-3 3H18a3 3 0 0 1-3-3z" fill={tones.accentLight} />
  </>
);

/** What the option leads to, in the colours of the theme. */
export function InvitePicture({ option }: { option: InviteOption }) {
  const tones = useTones();
  const Scene = option === 1 ? NewOrder : ExistingOrder;
  return (
    <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} aria-hidden>
      <Circle cx={32} cy={32} r={32} fill={tones.field} />
      <Scene tones={tones} />
    </Svg>
  );
}
