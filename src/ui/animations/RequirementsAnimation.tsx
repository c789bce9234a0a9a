import { Fragment } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { comeIn, frames, popIn } from './frames';
import { Line, Paper, Pencil, Tick } from './pieces';
import { Part, Stage } from './Stage';
import { useTones } from './useTones';

// The pencil writes three answers, each followed by its tick; then a file joins them.
const answers = [
  { y: 98, width: 62, from: 12 },
  { y: 132, width: 48, from: 26 },
  { y: 166, width: 70, from: 40 },
];
const WRITING = 8;
const LEFT = 108;
// The pencil is drawn where the last answer ends.
const PENCIL = { x: 178, y: 170 };

const sheetMotion = frames({ ...comeIn(0, { y: 24 }) });
const fileMotion = frames({ ...comeIn(58, { x: 24, y: 60, rotate: 14 }, 8) });
const fileTickMotion = frames({ ...popIn(68) });
const rows = answers.map(({ from, ...row }) => ({
  ...row,
  text: frames({ ...comeIn(from, { scaleX: 0.01 }, WRITING) }),
  tick: frames({ ...popIn(from + WRITING) }),
}));
const pencilMotion = frames({
  0: { x: 30, y: -110, opacity: 0 },
  6: { x: 30, y: -110, opacity: 0 },
  ...Object.fromEntries(
    answers.flatMap(({ y, width, from }) => [
      [from, { x: LEFT - PENCIL.x, y: y + 4 - PENCIL.y }],
      [from + WRITING, { x: LEFT + width - PENCIL.x, y: y + 4 - PENCIL.y }],
    ]),
  ),
  56: { x: 50, y: -10, opacity: 0 },
  100: { x: 50, y: -10, opacity: 0 },
});

/** An order form fills in, and a file is added. */
export function RequirementsAnimation({ size }: { size?: number }) {
  const tones = useTones();
  return (
    <Stage size={size} seconds={7} loop>
      <Part x={50} y={20} width={212} height={270} motion={sheetMotion}>
        <G transform="rotate(-9 156 152)">
          <Paper x={86} y={40} width={140} height={224} behind />
        </G>
        <Paper x={86} y={40} width={140} height={224} />
        <Line x={98} y={56} width={62} height={9} color={tones.accent} />
        <Line x={98} y={72} width={38} />
        {rows.map(({ y }) => (
          <Rect key={y} x={98} y={y - 9} width={116} height={24} rx={8} fill={tones.field} />
        ))}
        <Rect
          x={98.75}
          y={199.75}
          width={114.5}
          height={46.5}
          rx={9}
          fill="none"
          stroke={tones.line}
          strokeWidth={1.5}
          strokeDasharray="5 4"
        />
      </Part>
      {rows.map(({ y, width, text, tick }) => (
        <Fragment key={y}>
          <Part x={LEFT} y={y} width={width} height={6} origin="left" motion={text}>
            <Line x={LEFT} y={y} width={width} color={tones.ink} />
          </Part>
          <Part x={191} y={y - 6} width={18} height={18} motion={tick}>
            <Tick x={200} y={y + 3} r={7} />
          </Part>
        </Fragment>
      ))}
      <Part x={98} y={199} width={116} height={48} motion={fileMotion}>
        <Rect x={98} y={199} width={116} height={48} rx={10} fill={tones.accentSoft} />
        <Path
          d="M111 209h10l7 7v18a3 3 0 0 1-3 3h-14a3 3 0 0 1-3-3v-22a3 3 0 0 1 3-3z"
          fill={tones.accent}
        />
        <Path d="M121 209l7 7h-5a2 2 0 0 1-2-2z" fill={tones.accentSoft} opacity={0.7} />
        <Line x={137} y={215} width={46} color={tones.accent} />
        <Line x={137} y={226} width={28} color={tones.accent} />
      </Part>
      <Part x={191} y={214} width={18} height={18} motion={fileTickMotion}>
        <Tick x={200} y={223} r={7} />
      </Part>
      <Part x={PENCIL.x - 8} y={PENCIL.y - 44} width={44} height={48} motion={pencilMotion}>
        <Pencil {...PENCIL} />
      </Part>
    </Stage>
  );
}
