import Svg, { Circle, Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

/** Stands for a chat that nobody else has joined yet. */
export function DefaultChatAvatar() {
  const { colors } = useThemeStyles();
  const line = {
    stroke: colors.ui2,
    strokeWidth: 1.5,
    fill: 'none',
    strokeLinecap: 'round',
  } as const;
  return (
    <Svg width={28} height={28} viewBox="0 0 28 28">
      <Circle cx={14} cy={14} r={14} fill={colors.ui6} />
      <Circle cx={14} cy={11} r={3.6} {...line} />
      <Path d="M7.5 20.5c.9-3 3.4-4.6 6.5-4.6s5.6 1.6 6.5 4.6" {...line} />
    </Svg>
  );
}
