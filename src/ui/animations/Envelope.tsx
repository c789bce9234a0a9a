import type { ReactNode } from 'react';
import { Path, Rect } from 'react-native-svg';
import { frames } from './frames';
import { Group, Part } from './Stage';
import { useTones } from './useTones';

const OPENS = 34;
const RISES = 42;

const flapInFront = frames({
  [OPENS]: {},
  [OPENS + 4]: { scaleY: 0.01 },
  [OPENS + 4.5]: { scaleY: 0.01, opacity: 0 },
  100: { scaleY: 0.01, opacity: 0 },
});
const flapBehind = frames({
  0: { scaleY: 0.01, opacity: 0 },
  [OPENS + 4]: { scaleY: 0.01, opacity: 0 },
  [OPENS + 4.5]: { scaleY: 0.01 },
  [OPENS + 9]: {},
});
const letterMotion = frames({
  0: { y: 56 },
  [RISES]: { y: 56 },
  [RISES + 12]: { y: -4 },
  [RISES + 16]: {},
});
const arrival = frames({
  0: { y: 40, scale: 0.6, opacity: 0 },
  12: { y: -6, scale: 1.05 },
  17: {},
  20: { rotate: -3 },
  23: { rotate: 3 },
  26: { rotate: -2 },
  29: {},
});

/** An envelope arrives, opens, and a letter rises out of it. */
export function Envelope({ children }: { children: ReactNode }) {
  const tones = useTones();
  return (
    <Group motion={arrival}>
      <Part x={60} y={60} width={192} height={212}>
        <Rect x={74} y={150} width={164} height={114} rx={16} fill={tones.shadow} />
        <Rect x={68} y={138} width={176} height={116} rx={12} fill={tones.accentDeep} />
      </Part>
      <Part x={68} y={66} width={176} height={80} origin="bottom" motion={flapBehind}>
        <Path
          d="M69 146Q69 142 74 138L146 74Q156 66 166 74L238 138Q243 142 243 146z"
          fill={tones.accentDeep}
        />
      </Part>
      <Part x={84} y={84} width={144} height={110} motion={letterMotion}>
        <Rect
          x={84.75}
          y={84.75}
          width={142.5}
          height={110}
          rx={12}
          fill={tones.paper}
          stroke={tones.field}
          strokeWidth={1.5}
        />
        {children}
      </Part>
      <Part x={68} y={138} width={176} height={116}>
        <Path
          d="M68 150Q68 142 75 147L156 204L237 147Q244 142 244 150V242a12 12 0 0 1-12 12H80a12 12 0 0 1-12-12z"
          fill={tones.accentLight}
        />
        <Path
          d="M72 251L141 185Q156 173 171 185L240 251Q237 254 232 254H80Q75 254 72 251z"
          fill={tones.accent}
        />
      </Part>
      <Part x={68} y={138} width={176} height={80} origin="top" motion={flapInFront}>
        <Path
          d="M69 146Q70 138 80 138H232Q242 138 243 146L167 205Q156 213 145 205z"
          fill={tones.accent}
        />
      </Part>
    </Group>
  );
}
