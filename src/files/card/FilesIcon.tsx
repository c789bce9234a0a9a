import Download from 'lucide-react-native/icons/download';
import Eye from 'lucide-react-native/icons/eye';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useThemeStyles } from '@/ui/theme';

const SHEET = 'M4 0h18l10 10v28a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z';
const CORNER = 'M22 0l10 10h-7a3 3 0 0 1-3-3z';
const SHEET_COLORS = { light: ['#DEDEE3', '#BDBDBD'], dark: ['#4F4F4F', '#747477'] } as const;

const TURNING = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: 2000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

/** "busy" turns, "waiting" is the same mark at rest. */
export type FileMark = 'busy' | 'waiting' | 'deleted' | 'missing' | 'kept';

const GLYPHS = {
  busy: [RefreshCw, 14],
  waiting: [RefreshCw, 14],
  deleted: [Trash2, 14],
  missing: [Download, 16],
  kept: [Eye, 16],
} as const;

/** A sheet of paper with an icon for the state of the file. */
export function FilesIcon({ mark }: { mark: FileMark }) {
  const { colors, dark } = useThemeStyles();
  const [sheet, corner] = SHEET_COLORS[dark ? 'dark' : 'light'];
  const [Glyph, size] = GLYPHS[mark];
  return (
    <View aria-hidden style={styles.icon}>
      <Svg width={32} height={42} style={StyleSheet.absoluteFill}>
        <Path d={SHEET} fill={sheet} />
        <Path d={CORNER} fill={corner} />
      </Svg>
      <Animated.View key={mark} style={mark === 'busy' && TURNING}>
        <Glyph size={size} strokeWidth={2.5} color={colors.ui1} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 32, height: 42, paddingTop: 8, alignItems: 'center', justifyContent: 'center' },
});
