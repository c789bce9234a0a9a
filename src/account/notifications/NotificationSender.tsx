import Svg, { Circle, G, Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

interface SenderPictureProps {
  circle: string;
  drawing: string;
}

/** A sheet with a few lines and a pen across it. */
function SenderPicture({ circle, drawing }: SenderPictureProps) {
  const line = { stroke: drawing, strokeWidth: 1.5, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" aria-hidden>
      <Circle cx={20} cy={20} r={20} fill={circle} />
      <G x={10} y={10} rotation={-8} originX={10} originY={10} {...line} strokeLinejoin="round">
        <Path d="M15 9V4.5A1.5 1.5 0 0 0 13.5 3h-9A1.5 1.5 0 0 0 3 4.5v11A1.5 1.5 0 0 0 4.5 17H9" />
        <Path d="M6 7h6M6 10h4" />
        <Path d="m11.5 17 .5-2.5 5-5a1.4 1.4 0 0 1 2 2l-5 5Z" />
      </G>
    </Svg>
  );
}

const NotificationSenderLight = () => <SenderPicture circle="#DEDEE3" drawing="#34363D" />;
const NotificationSenderDark = () => <SenderPicture circle="#2D2F35" drawing="#BBBEBF" />;

/** The picture beside every notification. */
export function NotificationSender() {
  const { dark } = useThemeStyles();
  return dark ? <NotificationSenderDark /> : <NotificationSenderLight />;
}
