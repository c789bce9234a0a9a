import { G, Path, Rect } from 'react-native-svg';
import { type Ink, Picture } from './Picture';
import { STAR } from './shapes';

// A disc 28 wide with a cross cut out of it.
const CROSS =
  'M-14 0a14 14 0 1 0 28 0a14 14 0 1 0-28 0zM-5.3-3.5a1.25 1.25 0 0 1 1.8-1.8L0-1.8l3.5-3.5a1.25 1.25 0 0 1 1.8 1.8L1.8 0l3.5 3.5a1.25 1.25 0 0 1-1.8 1.8L0 1.8l-3.5 3.5a1.25 1.25 0 0 1-1.8-1.8L-1.8 0z';

const marks = {
  star: { path: STAR, paint: 'card', top: 33 },
  cross: { path: CROSS, paint: 'mark', top: 32 },
} as const;

// The outer sheets end where the one in front begins, so that nothing shines through it.
const LEFT_SHEET = 'M22 72.2H63v72H22a8 8 0 0 1-8-8v-56a8 8 0 0 1 8-8z';
const RIGHT_SHEET = 'M178 72.2H137v72H178a8 8 0 0 0 8-8v-56a8 8 0 0 0-8-8z';

interface SheetsPictureProps {
  ink: Ink;
  width?: 200 | 201;
  mark: keyof typeof marks;
}

/** Three written sheets under an arc of three marks. */
export function SheetsPicture({ ink, width, mark }: SheetsPictureProps) {
  const { path, paint, top } = marks[mark];
  return (
    <Picture ink={ink} width={width}>
      {(fills) => (
        <>
          <G opacity={0.3}>
            <Path d={LEFT_SHEET} fill={fills.card} />
            <Lines ink={ink} x={23.1} y={82.9} width={35.8} height={4.4} />
            <Path d={RIGHT_SHEET} fill={fills.card} />
            <Lines ink={ink} x={141.1} y={82.9} width={35.8} height={4.4} />
          </G>
          <Rect x={63} y={60} width={74} height={100} rx={8} fill={fills.card} />
          <Lines ink={ink} x={75.5} y={74.9} width={49} height={6} />
          <G fill={fills[paint]}>
            <Path d={path} opacity={0.2} transform={`translate(55 ${top + 10}) scale(.714)`} />
            <Path d={path} opacity={0.6} transform="translate(100 30)" />
            <Path d={path} opacity={0.2} transform={`translate(145 ${top + 10}) scale(.714)`} />
          </G>
        </>
      )}
    </Picture>
  );
}

interface LinesProps {
  ink: Ink;
  x: number;
  y: number;
  width: number;
  height: number;
}

function Lines({ ink, x, y, width, height }: LinesProps) {
  return [0, 1, 2, 3].map((row) => (
    <Rect
      key={row}
      x={x}
      y={y + row * height * 2.85}
      width={row < 3 ? width : width * 0.508}
      height={height}
      rx={height / 2}
      fill={ink}
      opacity={0.4}
    />
  ));
}
