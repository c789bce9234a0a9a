import { Circle, G, Path, Rect } from 'react-native-svg';
import { TRAY_FRONT, TRAY_WALL } from '@/ui/illustrations/shapes';
import { comeIn, frames, popIn } from './frames';
import { Bell, Line, Paper, Tick } from './pieces';
import { Group, Part, Stage } from './Stage';
import { useTones } from './useTones';

// A notice comes in, the paper sinks into the tray while the bar fills, and a tick ends it.
const PAPER = 30;
const LANDED = 54;

const trayMotion = frames({
  ...comeIn(0, { y: 24 }),
  [LANDED - 3]: {},
  [LANDED]: { y: 5 },
  [LANDED + 4]: {},
});
const noticeMotion = frames({ ...comeIn(9, { y: -30 }) });
const bellMotion = frames({
  16: {},
  18: { rotate: 16 },
  20.5: { rotate: -14 },
  23: { rotate: 9 },
  25: { rotate: -5 },
  27: {},
});
const paperMotion = frames({
  ...comeIn(PAPER, { y: -34, scale: 0.7 }, 6),
  [PAPER + 6]: { y: -26 },
  [PAPER + 10]: { y: -26 },
  [LANDED]: {},
});
const barMotion = frames({ ...comeIn(PAPER + 10, { scaleX: 0.01 }, LANDED - PAPER - 10) });
const tickMotion = frames({ ...popIn(LANDED + 3) });

const TRAY = 'translate(11 51.85) scale(1.45)';

/** The finished paper arrives. */
export function DownloadPaperAnimation({ size }: { size?: number }) {
  const tones = useTones();
  return (
    <Stage size={size} seconds={6.5} loop>
      <Part x={60} y={110} width={192} height={180} motion={trayMotion}>
        <G transform={TRAY}>
          <Path d={TRAY_WALL} fill={tones.accentDeep} />
          <Rect x={69} y={86} width={62} height={20} fill={tones.accentDeep} />
        </G>
      </Part>
      <Part x={104} y={84} width={104} height={158} motion={paperMotion}>
        <Paper x={112} y={92} width={88} height={134} />
        <Line x={124} y={106} width={40} height={8} color={tones.accent} />
        <Line x={124} y={122} width={64} />
        <Line x={124} y={134} width={64} />
        <Line x={124} y={146} width={52} />
        <Line x={124} y={158} width={64} />
      </Part>
      <Part x={60} y={110} width={192} height={180} motion={trayMotion}>
        <G transform={TRAY}>
          <Path d={TRAY_FRONT} fill={tones.shadow} transform="translate(0 6)" />
          <Path d={TRAY_FRONT} fill={tones.accent} />
        </G>
        <Line x={104} y={232} width={104} height={8} color={tones.accentDeep} />
      </Part>
      <Part x={104} y={232} width={104} height={8} origin="left" motion={barMotion}>
        <Line x={104} y={232} width={104} height={8} color={tones.onAccent} />
      </Part>
      <Part x={182} y={78} width={36} height={36} motion={tickMotion}>
        <Tick x={200} y={96} r={14} />
      </Part>
      <Group motion={noticeMotion}>
        <Part x={78} y={20} width={156} height={60}>
          <Paper x={84} y={26} width={144} height={44} />
          <Circle cx={106} cy={48} r={14} fill={tones.accentSoft} />
          <Line x={128} y={38} width={82} color={tones.ink} />
          <Line x={128} y={51} width={54} />
        </Part>
        <Part x={92} y={34} width={28} height={28} origin="top" motion={bellMotion}>
          <Bell x={106} y={48} />
        </Part>
      </Group>
    </Stage>
  );
}
