import { Circle, Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';
import { frames, popIn } from './frames';
import { Part, Stage } from './Stage';
import { useTones } from './useTones';

const MIDDLE = 156;

const disc = frames(popIn(4));
const sign = frames(popIn(24));
/** The sign of a failed payment moves from side to side. */
const shake = frames({
  0: { scale: 0.01, opacity: 0 },
  4: { scale: 0.01, opacity: 0 },
  14: {},
  34: {},
  40: { x: -12 },
  48: { x: 10 },
  56: { x: -6 },
  64: {},
});

const confetti = [
  { x: 58, y: 118, r: 7 },
  { x: 84, y: 60, r: 5 },
  { x: 132, y: 36, r: 7 },
  { x: 196, y: 40, r: 5 },
  { x: 240, y: 78, r: 7 },
  { x: 256, y: 146, r: 5 },
  { x: 74, y: 204, r: 5 },
  { x: 230, y: 220, r: 6 },
].map((dot) => {
  const start = { x: MIDDLE - dot.x, y: MIDDLE - dot.y, scale: 0.3, opacity: 0 };
  return { ...dot, motion: frames({ 0: start, 22: start, 60: {} }) };
});

interface PaymentAnimationProps {
  size: number;
  isPaid: boolean;
  onEnd?: () => void;
}

/** A payment went well, or did not. */
export function PaymentAnimation({ size, isPaid, onEnd }: PaymentAnimationProps) {
  const { colors } = useThemeStyles();
  const tones = useTones();
  const radius = isPaid ? 76 : 108;
  const line = {
    fill: 'none',
    stroke: '#FFFFFF',
    strokeWidth: isPaid ? 14 : 18,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Stage size={size} seconds={1.6} onEnd={onEnd}>
      {isPaid &&
        confetti.map(({ x, y, r, motion }, index) => (
          <Part key={x} x={x - 8} y={y - 8} width={16} height={16} motion={motion}>
            <Circle cx={x} cy={y} r={r} fill={index % 2 ? tones.warm : tones.accentLight} />
          </Part>
        ))}
      <Part
        x={MIDDLE - radius}
        y={MIDDLE - radius}
        width={2 * radius}
        height={2 * radius}
        motion={isPaid ? disc : shake}
      >
        <Circle cx={MIDDLE} cy={MIDDLE} r={radius} fill={isPaid ? colors.success : colors.danger} />
        {!isPaid && <Path d="M122 122L190 190M190 122L122 190" {...line} />}
      </Part>
      {isPaid && (
        <Part x={MIDDLE - 50} y={MIDDLE - 50} width={100} height={100} motion={sign}>
          <Path d="M124 158L147 181L190 134" {...line} />
        </Part>
      )}
    </Stage>
  );
}
