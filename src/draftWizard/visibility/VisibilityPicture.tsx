import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

/** Head and shoulders, 28 wide. */
const PERSON = 'M0-14a7 7 0 1 1 0 14a7 7 0 1 1 0-14zM-14 20c0-10 6-16 14-16s14 6 14 16z';

/** Three people for an open order, a letter before two of them for a private one. */
export function VisibilityPicture({ isPrivate }: { isPrivate: boolean }) {
  const { dark } = useThemeStyles();
  const ink = dark ? 'white' : '#42445A';
  const id = useId();
  const fill = `url(#${id})`;
  return (
    <Svg width={72} height={72} viewBox="0 0 100 100">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ink} stopOpacity={0.75} />
          <Stop offset="1" stopColor={ink} stopOpacity={0.3} />
        </LinearGradient>
      </Defs>
      <Circle cx={50} cy={50} r={50} fill={ink} opacity={0.08} />
      <G fill={fill} opacity={0.4}>
        <Path d={PERSON} transform="translate(26 50) scale(.85)" />
        <Path d={PERSON} transform="translate(74 50) scale(.85)" />
      </G>
      {isPrivate ? (
        <G>
          <Rect x={35} y={29} width={30} height={28} rx={3} fill={ink} opacity={0.35} />
          <Path d="M40 37h20M40 43h20M40 49h12" stroke={ink} strokeWidth={2} opacity={0.5} />
          <Path d="M28 44l22 15 22-15v25a4 4 0 0 1-4 4H32a4 4 0 0 1-4-4z" fill={fill} />
        </G>
      ) : (
        <Path d={PERSON} fill={fill} transform="translate(50 50) scale(1.2)" />
      )}
    </Svg>
  );
}
