import { G, Path, Rect } from 'react-native-svg';
import { type Ink, Picture } from './Picture';

// The part of the second card that the first one leaves in sight.
const CARD_BEHIND =
  'M36 50h104a8 8 0 0 1 8 8v20H60a8 8 0 0 0-8 8v34H36a8 8 0 0 1-8-8V58a8 8 0 0 1 8-8z';

/** Two payment cards, one half behind the other. */
export function BankCardsPicture({ ink, width }: { ink: Ink; width?: 200 | 201 }) {
  return (
    <Picture ink={ink} width={width}>
      {({ card }) => (
        <>
          <Path d={CARD_BEHIND} fill={card} opacity={0.5} />
          <Rect x={52} y={78} width={120} height={70} rx={8} fill={card} />
          <Rect x={62} y={98} width={18} height={14} rx={3} fill={ink} opacity={0.21} />
          <G opacity={0.16}>
            {[62, 88, 114, 140].map((x) => (
              <Rect key={x} x={x} y={130} width={22} height={6} rx={3} fill={ink} />
            ))}
          </G>
        </>
      )}
    </Picture>
  );
}
