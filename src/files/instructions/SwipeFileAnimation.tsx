import { Path, Rect } from 'react-native-svg';
import { comeIn, frames } from '@/ui/animations/frames';
import { Part, Stage } from '@/ui/animations/Stage';
import { useTones } from '@/ui/animations/useTones';
import { themeColors } from '@/ui/theme';
import { CARD, FilePiece, Touch } from './FilePiece';

// Moments in percent: the finger touches the card, begins to pull, and has uncovered the button.
const TOUCH = 20;
const PULL = 30;
const OPEN = 52;
const ASIDE = { x: -62 };

const cardMotion = frames({ ...comeIn(2, { y: 24 }), [PULL]: {}, [OPEN]: ASIDE, 100: ASIDE });
const backMotion = frames({ ...comeIn(6, { y: 24 }) });
const buttonMotion = frames({ ...comeIn(PULL, { scale: 0.5 }, OPEN - PULL) });
const away = { opacity: 0, scale: 1.6 };
const touchMotion = frames({
  0: away,
  [TOUCH]: away,
  [TOUCH + 5]: {},
  [PULL]: {},
  [OPEN]: ASIDE,
  [OPEN + 6]: { ...ASIDE, ...away },
  100: { ...ASIDE, ...away },
});

const BIN = 'M-8-6H8M-3-6V-9H3V-6M-6-6L-5 9H5L6-6M-2-2V5M2-2V5';

/** A file that is drawn aside can be deleted. */
export function SwipeFileAnimation({ onEnd }: { onEnd: () => void }) {
  const { onAccent } = useTones();
  return (
    <Stage seconds={5} onEnd={onEnd}>
      <Part x={36} y={160} width={240} height={90} motion={backMotion}>
        <FilePiece y={168} />
      </Part>
      <Part x={212} y={84} width={56} height={64} motion={buttonMotion}>
        <Rect x={212} y={84} width={56} height={64} rx={12} fill={themeColors.btnCancelDark} />
        <Path
          d={BIN}
          transform="translate(240 116)"
          fill="none"
          stroke={onAccent}
          strokeWidth={2.2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Part>
      <Part x={36} y={76} width={240} height={90} motion={cardMotion}>
        <FilePiece y={84} />
      </Part>
      <Part x={CARD.x + 122} y={96} width={44} height={44} motion={touchMotion}>
        <Touch x={CARD.x + 144} y={118} />
      </Part>
    </Stage>
  );
}
