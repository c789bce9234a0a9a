import Svg, { Path, Rect } from 'react-native-svg';
import { themeColors, useThemeStyles } from '@/ui/theme';

const SIZE = 96;

/** A box with an arrow that points into it. */
export function ArchivePicture() {
  const { colors } = useThemeStyles();
  const stroke = colors.pick(themeColors.lightUI2, themeColors.darkUI2);
  const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  const line = { stroke, strokeWidth: 1.3, ...round };
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 24 24" fill="none">
      <Rect x={2.5} y={3.5} width={19} height={5} rx={1.2} {...line} />
      <Path d="M4.3 8.5v10a2 2 0 0 0 2 2h11.4a2 2 0 0 0 2-2v-10" {...line} />
      <Path d="M12 11v6.2M9.2 14.4l2.8 2.8 2.8-2.8" {...line} />
    </Svg>
  );
}
