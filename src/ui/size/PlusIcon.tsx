import Svg, { Path } from 'react-native-svg';

export function PlusIcon({ color }: { color: string }) {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Path d="M10 4v12M4 10h12" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
    </Svg>
  );
}
