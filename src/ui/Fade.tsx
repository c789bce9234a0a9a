import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useThemeStyles } from './theme';

interface FadeProps {
  /** The background to fade into: `ui9` on a page, `ui7` in a sheet. */
  into: 'ui9' | 'ui7';
}

/** Stands directly above its parent, such as a footer: what scrolls there fades out. */
export function Fade({ into }: FadeProps) {
  const { colors } = useThemeStyles();
  return <LinearGradient colors={[`${colors[into]}00`, colors[into]]} style={styles.fade} />;
}

const styles = StyleSheet.create({
  // Pages leave at least this much below a list's last row, so that it does not look faded.
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: 16,
    pointerEvents: 'none',
  },
});
