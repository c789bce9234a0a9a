import Svg, { Circle, Path } from 'react-native-svg';

/** A clock, for a payment that is pending. */
export function PendingClockIcon({ size, color }: { size: number; color: string }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.5}
    >
      <Circle cx={12} cy={12} r={10} />
      <Path d="M12 6.5V12L15.5 14" strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
