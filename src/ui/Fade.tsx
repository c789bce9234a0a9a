import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useThemeStyles } from './theme';

interface FadeProps {
  /** The colour of the surroundings: a page's, or that of a sheet. */
  into: 'ui9' | 'ui7';
}

/** Lies above the view that it stands in, and lets what scrolls there fade out. */
export function Fade({ into }: FadeProps) {
  const { colors } = useThemeStyles();
  return <LinearGradient colors={[`${colors[into]}00`, colors[into]]} style={styles.fade} />;
}

const styles = StyleSheet.create({
  // Lists have at least as much room below their last row.
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: 16,
    pointerEvents: 'none',
  },
});
