import { Circle } from 'react-native-svg';
import { comeIn, frames } from '@/ui/animations/frames';
import { Line, Paper } from '@/ui/animations/pieces';
import { Part, Stage } from '@/ui/animations/Stage';
import { useTones } from '@/ui/animations/useTones';
import { CARD, FilePiece, Touch } from './FilePiece';

// Moments in percent: the finger touches the card; the card has grown and opens its menu.
const TOUCH = 22;
const OPEN = 46;

const cardMotion = frames({
  ...comeIn(2, { y: 24 }),
  [OPEN - 4]: {},
  [OPEN]: { scale: 1.06 },
  100: { scale: 1.06 },
});
const backMotion = frames({ ...comeIn(6, { y: 24 }) });
const away = { opacity: 0, scale: 1.6 };
const touchMotion = frames({
  0: away,
  [TOUCH]: away,
  [TOUCH + 5]: {},
  [OPEN + 6]: {},
  [OPEN + 11]: away,
  100: away,
});
const menuMotion = frames({ ...comeIn(OPEN, { scale: 0.7 }, 5) });

const ROWS = [182, 210, 238];

/** A file that is held down offers what can be done with it. */
export function HoldFileAnimation({ onEnd }: { onEnd: () => void }) {
  const tones = useTones();
  return (
    <Stage seconds={5} onEnd={onEnd}>
      <Part x={36} y={160} width={240} height={90} motion={backMotion}>
        <FilePiece y={168} />
      </Part>
      <Part x={36} y={76} width={240} height={90} motion={cardMotion}>
        <FilePiece y={84} />
      </Part>
      <Part x={110} y={158} width={158} height={118} origin="top" motion={menuMotion}>
        <Paper x={118} y={166} width={142} height={94} />
        {ROWS.map((y, index) => (
          <Line
            key={y}
            x={132}
            y={y}
            width={[72, 60, 78][index] ?? 0}
            height={8}
            color={tones.ink}
          />
        ))}
        {ROWS.map((y) => (
          <Circle key={y} cx={242} cy={y + 4} r={7} fill={tones.accent} />
        ))}
      </Part>
      <Part x={CARD.x + 92} y={96} width={44} height={44} motion={touchMotion}>
        <Touch x={CARD.x + 114} y={118} />
      </Part>
    </Stage>
  );
}
