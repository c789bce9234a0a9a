import { Circle, G, Path, Rect } from 'react-native-svg';
import { Envelope } from './Envelope';
import { frames, popIn } from './frames';
import { Line, Tick } from './pieces';
import { Part, Stage } from './Stage';
import { useTones } from './useTones';

const TAP = 64;

const tapMotion = frames({
  0: { scale: 0.2, opacity: 0 },
  [TAP]: { scale: 0.2, opacity: 0 },
  [TAP + 3]: { scale: 0.5, opacity: 0.5 },
  [TAP + 10]: { scale: 1.2, opacity: 0 },
  100: { opacity: 0 },
});
const tickMotion = frames(popIn(TAP + 8));

// Confetti flies out from behind the letter to these places.
const confetti = [
  { x: 74, y: 104, r: 5 },
  { x: 92, y: 62, r: 4 },
  { x: 122, y: 40, r: 5 },
  { x: 188, y: 38, r: 4 },
  { x: 222, y: 58, r: 5 },
  { x: 246, y: 106, r: 4 },
].map((dot) => {
  const start = { x: 156 - dot.x, y: 118 - dot.y, scale: 0.3, opacity: 0 };
  return { ...dot, motion: frames({ 0: start, [TAP + 8]: start, [TAP + 20]: {} }) };
});

/** A letter arrives, its button is pressed, and the address is confirmed. */
export function VerifyEmailAnimation({ size }: { size?: number }) {
  const tones = useTones();
  return (
    <Stage size={size} seconds={4}>
      {confetti.map(({ x, y, r, motion }, index) => (
        <Part key={x} x={x - 6} y={y - 6} width={12} height={12} motion={motion}>
          <Circle cx={x} cy={y} r={r} fill={index % 2 ? tones.warm : tones.accentLight} />
        </Part>
      ))}
      <Envelope>
        <Circle cx={156} cy={108} r={16} fill={tones.accentSoft} />
        <G
          transform="translate(156 108)"
          fill="none"
          stroke={tones.accent}
          strokeWidth={2}
          strokeLinecap="round"
        >
          <Circle r={3.6} />
          <Path d="M3.6-3.6V1.2a2.4 2.4 0 0 0 4.8 0V0A8.4 8.4 0 1 0 5 6.75" />
        </G>
        <Line x={118} y={131} width={76} color={tones.ink} />
        <Rect x={118} y={144} width={76} height={22} rx={8} fill={tones.accent} />
        <Line x={139} y={152} width={34} color={tones.onAccent} />
      </Envelope>
      <Part x={132} y={131} width={48} height={48} motion={tapMotion}>
        <Circle cx={156} cy={155} r={22} fill={tones.warm} />
      </Part>
      <Part x={208} y={66} width={40} height={40} motion={tickMotion}>
        <Tick x={228} y={86} r={15} />
      </Part>
    </Stage>
  );
}
