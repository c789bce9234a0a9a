import { useWindowDimensions } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { BELL } from '@/ui/illustrations/shapes';
import { themeColors, useThemeStyles } from '@/ui/theme';
import type { InstructionKind } from './instructionTexts';

const SIZE = 300;
const LEAST_SIZE = 120;
/** The height that texts and button need, in points. The picture gets the rest. */
const TEXTS = 460;
const CENTRE = SIZE / 2;

const SHOULDERS = 'M-12 15a12 11 0 0 1 24 0z';
const LOCK = 'M-6-1v-4a6 6 0 0 1 12 0v4M-9-1h18v13h-18z';
const TICK = 'M-4 0l3 3 5-6';

/** Where the writers stand around the order. */
const WRITERS = [
  { x: 58, y: 92, color: 'purple' },
  { x: 242, y: 92, color: 'success' },
  { x: 58, y: 212, color: 'warning' },
  { x: 242, y: 212, color: 'primary' },
] as const;

/** Only some writers are asked to a private order. */
const isInvited = (kind: InstructionKind, index: number) => kind !== 'private' || index % 3 === 0;

function Writers({ kind }: { kind: InstructionKind }) {
  const { colors } = useThemeStyles();
  return WRITERS.map(({ x, y, color }, index) => {
    const comes = isInvited(kind, index);
    return (
      <G key={color} opacity={comes ? 1 : 0.3}>
        {comes && (
          <Path
            d={`M${x} ${y}L${CENTRE} ${CENTRE}`}
            stroke={colors.ui4}
            strokeWidth={2}
            strokeDasharray="2 6"
            strokeLinecap="round"
          />
        )}
        <G transform={`translate(${x} ${y})`}>
          <Circle r={26} fill={colors[color]} />
          <Circle cy={-6} r={7} fill={themeColors.white} />
          <Path d={SHOULDERS} fill={themeColors.white} />
          {comes && (
            <G transform="translate(20 -20)">
              <Circle r={10} fill={colors.success} stroke={colors.ui7} strokeWidth={2} />
              <Path d={TICK} stroke={themeColors.white} strokeWidth={2} fill="none" />
            </G>
          )}
        </G>
      </G>
    );
  });
}

/** An order among its writers, or the bell of the notifications. */
export function InstructionPicture({ kind }: { kind: InstructionKind }) {
  const { colors } = useThemeStyles();
  const { height } = useWindowDimensions();
  const size = Math.min(SIZE, Math.max(height - TEXTS, LEAST_SIZE));
  const lines = [0, 12, 24, 36].map((y) => (
    <Rect key={y} x={-26} y={y} width={y === 36 ? 30 : 52} height={5} rx={2.5} fill={colors.ui5} />
  ));
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${SIZE} ${SIZE}`}>
      <Circle cx={CENTRE} cy={CENTRE} r={CENTRE} fill={colors.ui5} opacity={0.35} />
      {kind !== 'notif' && <Writers kind={kind} />}
      <G transform={`translate(${CENTRE} ${CENTRE})`}>
        <Rect
          x={-44}
          y={-58}
          width={88}
          height={116}
          rx={12}
          fill={colors.ui7}
          stroke={colors.ui5}
        />
        <G transform="translate(0 -28)">
          <Circle r={18} fill={colors.primary} />
          {kind === 'notif' && <Path d={BELL} fill={themeColors.white} transform="scale(1.5)" />}
          {kind === 'private' && (
            <Path
              d={LOCK}
              transform="translate(0 -2) scale(0.8)"
              stroke={themeColors.white}
              strokeWidth={2.5}
              strokeLinejoin="round"
              fill="none"
            />
          )}
          {kind === 'public' && (
            <Path
              d={TICK}
              transform="scale(1.8)"
              stroke={themeColors.white}
              strokeWidth={1.6}
              fill="none"
            />
          )}
        </G>
        <G transform="translate(0 4)">{lines}</G>
      </G>
    </Svg>
  );
}
