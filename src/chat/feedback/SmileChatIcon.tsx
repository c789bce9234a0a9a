import Svg, { Circle, Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

const BUBBLE =
  'M12 3.5c5 0 9 3.6 9 8.1s-4 8.1-9 8.1c-1.2 0-2.4-.2-3.4-.6L4 20.5l1.3-3.6A7.7 7.7 0 0 1 3 11.6c0-4.5 4-8.1 9-8.1Z';
const SMILE = 'M8.6 13.2c.8 1.3 2 2 3.4 2s2.6-.7 3.4-2';

/** A chat's bubble with a smiling face. */
export function SmileChatIcon() {
  const { colors } = useThemeStyles();
  const stroke = { stroke: colors.primary, strokeWidth: 1.6, strokeLinecap: 'round' } as const;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path d={BUBBLE} {...stroke} strokeLinejoin="round" />
      <Path d={SMILE} {...stroke} />
      <Circle cx={9.2} cy={9.8} r={1.1} fill={colors.primary} />
      <Circle cx={14.8} cy={9.8} r={1.1} fill={colors.primary} />
    </Svg>
  );
}
