import { Rect } from 'react-native-svg';
import { comeIn, frames, popIn } from './frames';
import { Line, Paper, Person, Star, Tick } from './pieces';
import { Part, Stage } from './Stage';
import { useTones } from './useTones';

// Two writers are considered, the third is chosen and gets its stars.
const leftMotion = frames({ ...comeIn(3, { y: 24 }), 16: {}, 21: { y: -12 }, 26: {} });
const rightMotion = frames({ ...comeIn(5, { y: 24 }), 27: {}, 32: { y: -12 }, 37: {} });

const SMALL = 0.9;
const waiting = { scale: SMALL };
const chosenFrom = { 38: waiting, 44: { scale: 1.04 }, 48: {} };
const middleMotion = frames({ ...comeIn(0, { y: 24, scale: SMALL }), 7: waiting, ...chosenFrom });
const chosenMotion = frames({
  0: { ...waiting, opacity: 0 },
  ...chosenFrom,
  38: { ...waiting, opacity: 0 },
});
const tickMotion = frames({ ...popIn(64) });
const stars = [
  { x: 98, y: 54 },
  { x: 126, y: 42 },
  { x: 156, y: 38 },
  { x: 186, y: 42 },
  { x: 214, y: 54 },
].map((place, index) => ({ ...place, motion: frames({ ...popIn(47 + 3 * index) }) }));

/** One of three writers is chosen. */
export function ChooseWriterAnimation({ size }: { size?: number }) {
  const tones = useTones();
  return (
    <Stage size={size} seconds={7} loop>
      <Part x={20} y={104} width={110} height={150} motion={leftMotion}>
        <WriterCard x={28} y={112} middle={64} />
      </Part>
      <Part x={182} y={104} width={110} height={150} motion={rightMotion}>
        <WriterCard x={190} y={112} middle={248} />
      </Part>
      <Part x={90} y={76} width={132} height={190} motion={middleMotion}>
        <Paper x={98} y={84} width={116} height={162} />
        <Person x={156} y={122} r={25} />
        <Line x={128} y={156} width={56} height={8} color={tones.ink} />
        <Line x={136} y={171} width={40} />
        <Line x={114} y={188} width={84} />
        <Rect x={112} y={208} width={88} height={24} rx={8} fill={tones.field} />
      </Part>
      <Part x={90} y={76} width={132} height={190} motion={chosenMotion}>
        <Rect
          x={99}
          y={85}
          width={114}
          height={160}
          rx={11}
          fill="none"
          stroke={tones.accent}
          strokeWidth={2.5}
        />
        <Person x={156} y={122} r={25} chosen />
        <Rect x={112} y={208} width={88} height={24} rx={8} fill={tones.accent} />
        <Line x={136} y={217} width={40} color={tones.onAccent} />
      </Part>
      {stars.map(({ x, y, motion }) => (
        <Part key={x} x={x - 13} y={y - 13} width={26} height={26} motion={motion}>
          <Star x={x} y={y} scale={0.8} />
        </Part>
      ))}
      <Part x={196} y={74} width={32} height={32} motion={tickMotion}>
        <Tick x={212} y={90} r={13} />
      </Part>
    </Stage>
  );
}

interface WriterCardProps {
  x: number;
  y: number;
  /** The middle, from left to right, of the part that the card in front does not cover. */
  middle: number;
}

function WriterCard({ x, y, middle }: WriterCardProps) {
  const tones = useTones();
  return (
    <>
      <Paper x={x} y={y} width={94} height={122} behind />
      <Person x={middle} y={y + 31} r={17} />
      <Line x={middle - 19} y={y + 58} width={38} />
      <Line x={middle - 25} y={y + 71} width={50} height={5} />
      <Rect x={middle - 27} y={y + 90} width={54} height={18} rx={6} fill={tones.field} />
    </>
  );
}
