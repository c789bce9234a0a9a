import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

const WIDTH = 358;
const HEIGHT = 76;

/** Draws a message that is swiped to the right. */
export function SwipePicture() {
  const { colors } = useThemeStyles();
  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: colors.ui9 }]}>
      <Svg
        width="100%"
        height={HEIGHT}
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMid slice"
      >
        <Circle cx={74} cy={38} r={13} fill={colors.primary} />
        <Path
          d="M73 33l-5 5 5 5M68 38h7a5 5 0 0 1 5 5v1"
          stroke={colors.btnText}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
        <G>
          <Rect x={102} y={12} width={180} height={52} rx={12} fill={colors.ui7} />
          <Circle cx={124} cy={38} r={11} fill={colors.primary} opacity={0.35} />
          <Rect x={144} y={26} width={56} height={7} rx={3.5} fill={colors.ui2} />
          <Rect x={144} y={41} width={118} height={7} rx={3.5} fill={colors.ui5} />
        </G>
        <Path
          d="M296 38h30M318 30l8 8-8 8"
          stroke={colors.primary}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: HEIGHT, borderRadius: 12, overflow: 'hidden' },
});
