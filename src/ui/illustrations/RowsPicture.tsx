import { Circle, G, Path, Rect } from 'react-native-svg';
import { type Ink, Picture } from './Picture';
import { BELL } from './shapes';

// Holes in a disc of radius 12 around the origin.
const holes = {
  bell: BELL,
  magnifier:
    'M-1.2-6.2a5 5 0 1 0 2.7 9.2l2.7 2.7a1.05 1.05 0 0 0 1.5-1.5L3 1.5a5 5 0 0 0-4.2-7.7zM-1.2-4.2a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
};

const rows = [
  { y: 52, scale: 1, width: 136, opacity: 0.8, line: 75.1 },
  { y: 97.1, scale: 0.884, width: 120, opacity: 0.4, line: 66.2 },
  { y: 137.9, scale: 0.808, width: 110, opacity: 0.2, line: 60.7 },
];

interface RowsPictureProps {
  ink: Ink;
  width?: 200 | 201;
  mark: keyof typeof holes;
}

/** Three list rows, each smaller and fainter than the one above; the first carries the mark. */
export function RowsPicture({ ink, width, mark }: RowsPictureProps) {
  return (
    <Picture ink={ink} width={width}>
      {({ card }) =>
        rows.map((row, index) => {
          const height = 38 * row.scale;
          const left = 100 - row.width / 2;
          const middle = row.y + height / 2;
          const lineLeft = left + 41 * row.scale;
          const line = { height: 6 * row.scale, rx: 3 * row.scale, fill: ink, opacity: 0.4 };
          return (
            <G key={row.y} opacity={row.opacity}>
              <Rect x={left} y={row.y} width={row.width} height={height} rx={8} fill={card} />
              {index === 0 ? (
                <G transform={`translate(${left + 19} ${middle})`}>
                  <Path
                    d={`M-12 0a12 12 0 1 0 24 0a12 12 0 1 0-24 0z${holes[mark]}`}
                    fill={ink}
                    fillRule="evenodd"
                    opacity={0.8}
                  />
                </G>
              ) : (
                <Circle
                  cx={left + 19 * row.scale}
                  cy={middle}
                  r={12 * row.scale}
                  fill={ink}
                  opacity={0.3}
                />
              )}
              <Rect x={lineLeft} y={middle - 9 * row.scale} width={row.line} {...line} />
              <Rect x={lineLeft} y={middle + 3 * row.scale} width={row.line * 0.429} {...line} />
            </G>
          );
        })
      }
    </Picture>
  );
}
