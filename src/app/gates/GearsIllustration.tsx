import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

const SIZE = 200;
const HANDLE = '#A9ADB3';

interface GearShape {
  x: number;
  y: number;
  /** Radius at the top of the teeth. */
  radius: number;
  teeth: number;
}

const LARGE: GearShape = { x: 116, y: 84, radius: 50, teeth: 10 };
const SMALL: GearShape = { x: 60, y: 130, radius: 30, teeth: 8 };

/** The outline of a gear whose teeth are narrower at the top than at the root. */
function gearPath({ x, y, radius, teeth }: GearShape) {
  const step = (2 * Math.PI) / teeth;
  const root = radius * 0.8;
  const points = Array.from({ length: teeth }, (_, tooth) =>
    [
      [root, -0.3],
      [radius, -0.19],
      [radius, 0.19],
      [root, 0.3],
    ].map(([distance = 0, turn = 0]) => {
      const angle = (tooth + turn) * step;
      return `${(x + distance * Math.cos(angle)).toFixed(1)} ${(y + distance * Math.sin(angle)).toFixed(1)}`;
    }),
  ).flat();
  return `M${points.join('L')}Z`;
}

const LARGE_PATH = gearPath(LARGE);
const SMALL_PATH = gearPath(SMALL);

// The head of an open-ended wrench above a straight handle.
const WRENCH =
  'M53 116.5a12.5 12.5 0 0 0 2 21.6V178a5 5 0 0 0 10 0v-39.9a12.5 12.5 0 0 0 2-21.6v9.2a3 3 0 0 1-1.4 2.5l-4 2.5a3 3 0 0 1-3.2 0l-4-2.5a3 3 0 0 1-1.4-2.5z';

interface Tones {
  gear: string;
  outline: string;
  hub: string;
  backdrop: string;
  strength: number;
}

function Gears({ gear, outline, hub, backdrop, strength }: Tones) {
  const body = { fill: gear, stroke: outline, strokeWidth: 2, strokeLinejoin: 'round' } as const;
  return (
    <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
      <Defs>
        <RadialGradient id="gears-backdrop" cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor={backdrop} stopOpacity={0.4} />
          <Stop offset="1" stopColor={backdrop} stopOpacity={1} />
        </RadialGradient>
        <LinearGradient id="gears-handle" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.3" stopColor={HANDLE} stopOpacity={1} />
          <Stop offset="1" stopColor={HANDLE} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Circle cx={100} cy={100} r={100} fill="url(#gears-backdrop)" opacity={strength} />
      <Path d={LARGE_PATH} {...body} />
      <Circle cx={LARGE.x} cy={LARGE.y} r={17} fill="none" stroke={hub} strokeWidth={8} />
      <Path d={SMALL_PATH} {...body} />
      <Circle cx={SMALL.x} cy={SMALL.y} r={15} fill={hub} />
      <Path d={WRENCH} fill="url(#gears-handle)" />
    </Svg>
  );
}

export function GearsIllustrationLight() {
  return (
    <Gears gear="#F2F2F4" outline="#E5E6E9" hub="#D9DADD" backdrop="#42445A" strength={0.07} />
  );
}

export function GearsIllustrationDark() {
  return (
    <Gears gear="#232C3B" outline="#2D3748" hub="#47505E" backdrop="#FFFFFF" strength={0.05} />
  );
}
