import Svg, { Circle, Path } from 'react-native-svg';

const Stopwatch = ({ ink }: { ink: string }) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" aria-hidden>
    <Circle cx={8} cy={9.2} r={5.3} stroke={ink} strokeWidth={1.2} />
    <Path
      d="M8 9.2V6.4M6.4 1.4h3.2M8 1.4v2.5M12.2 4.4l1.1 1.1"
      stroke={ink}
      strokeWidth={1.2}
      strokeLinecap="round"
    />
  </Svg>
);

export const StopwatchIconDark = () => <Stopwatch ink="#FAFAFD" />;
export const StopwatchIconLight = () => <Stopwatch ink="#273142" />;
