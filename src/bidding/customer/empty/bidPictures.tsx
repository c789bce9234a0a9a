import { Circle, G, Path, Rect } from 'react-native-svg';
import { type Ink, Picture } from '@/ui/illustrations/Picture';

const LIGHT = '#42445A';
const DARK = 'white';

/** White marks on the badge of a picture, around its middle. */
const marks = {
  magnifier: 'M-2 5a7 7 0 1 1 0-14a7 7 0 0 1 0 14zM3.2 3.2L9 9',
  padlock: 'M-7-1.5H7V8.5H-7zM-4.2-1.5V-5a4.2 4.2 0 0 1 8.4 0V-1.5M0 2.5V4.5',
  newPerson: 'M-2.5-1.5a4 4 0 1 1 0-8a4 4 0 0 1 0 8zM-10 8.5a7.5 7.5 0 0 1 15 0M8.5-6V2M4.5-2h8',
};

interface SceneProps {
  ink: Ink;
  width?: 200 | 201;
  mark: keyof typeof marks;
}

function Badge({ ink, mark }: SceneProps) {
  return (
    <G transform="translate(146 56)">
      <Circle r={21} fill={ink} opacity={ink === DARK ? 0.35 : 0.8} />
      <Path
        d={marks[mark]}
        fill="none"
        stroke="white"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

const SHEET_LINES = [46, 58, 58, 50, 58, 30];

/** A stack of three written sheets. */
const Sheets = (scene: SceneProps) => (
  <Picture ink={scene.ink} width={scene.width}>
    {({ card }) => (
      <>
        <Path
          d="M74 40H126a8 8 0 0 1 8 8V50H66V48a8 8 0 0 1 8-8z"
          fill={scene.ink}
          opacity={0.15}
        />
        <Path d="M68 50H132a8 8 0 0 1 8 8V60H60V58a8 8 0 0 1 8-8z" fill={scene.ink} opacity={0.3} />
        <Rect x={54} y={60} width={92} height={106} rx={8} fill={card} />
        {SHEET_LINES.map((width, row) => (
          <Rect
            key={row}
            x={68}
            y={82 + row * 13}
            width={width}
            height={5}
            rx={2.5}
            fill={scene.ink}
            opacity={0.4}
          />
        ))}
        <Badge {...scene} />
      </>
    )}
  </Picture>
);

const CARDS = [
  { y: 58, opacity: 1 },
  { y: 112, opacity: 0.5 },
];

/** The cards of two writers. */
const Cards = (scene: SceneProps) => (
  <Picture ink={scene.ink} width={scene.width}>
    {({ card }) => (
      <>
        {CARDS.map(({ y, opacity }) => (
          <G key={y} opacity={opacity} fill={scene.ink}>
            <Rect x={40} y={y} width={120} height={46} rx={8} fill={card} />
            <Circle cx={63} cy={y + 23} r={13} opacity={0.5} />
            <Rect x={84} y={y + 14} width={48} height={6} rx={3} opacity={0.4} />
            <Rect x={84} y={y + 27} width={62} height={6} rx={3} opacity={0.4} />
          </G>
        ))}
        <Badge {...scene} />
      </>
    )}
  </Picture>
);

export const OrderSearchIllustrationLight = () => (
  <Sheets ink={LIGHT} width={201} mark="magnifier" />
);
export const OrderSearchIllustrationDark = () => <Sheets ink={DARK} width={201} mark="magnifier" />;
export const OrderLockedIllustrationLight = () => <Sheets ink={LIGHT} mark="padlock" />;
export const OrderLockedIllustrationDark = () => <Sheets ink={DARK} width={201} mark="padlock" />;
export const ShortlistIllustrationLight = () => <Cards ink={LIGHT} mark="newPerson" />;
export const ShortlistIllustrationDark = () => <Cards ink={DARK} mark="newPerson" />;
