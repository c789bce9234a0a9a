import { Circle, Path, Rect } from 'react-native-svg';
import { Line, Paper } from '@/ui/animations/pieces';
import { useTones } from '@/ui/animations/useTones';

const LEFT = 44;
export const CARD = { x: LEFT, width: 224, height: 64 };

/** Draws a simplified card of a file. */
export function FilePiece({ y }: { y: number }) {
  const tones = useTones();
  return (
    <>
      <Paper {...CARD} y={y} />
      <Rect x={LEFT + 14} y={y + 12} width={30} height={40} rx={5} fill={tones.accentSoft} />
      <Path d={`M${LEFT + 34} ${y + 12}l10 10h-10z`} fill={tones.accent} />
      <Line x={LEFT + 58} y={y + 18} width={110} height={8} color={tones.ink} />
      <Line x={LEFT + 58} y={y + 38} width={44} height={10} color={tones.accent} />
      <Line x={LEFT + 110} y={y + 40} width={48} />
    </>
  );
}

/** Where a finger touches the screen. */
export function Touch({ x, y }: { x: number; y: number }) {
  const { accent } = useTones();
  return (
    <>
      <Circle cx={x} cy={y} r={20} fill={accent} opacity={0.25} />
      <Circle cx={x} cy={y} r={11} fill={accent} opacity={0.6} />
    </>
  );
}
