import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageFoot } from './PageFoot';
import { useThemeStyles } from './theme';

/** Stands below a list or a text that scrolls, and lets it fade out instead of cutting it. */
export function FadedFoot({ children }: { children: ReactNode }) {
  const { colors } = useThemeStyles();
  return (
    <View>
      <LinearGradient colors={[`${colors.ui9}00`, colors.ui9]} style={styles.fade} />
      <PageFoot>{children}</PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  // Pages have at least as much room below their last row.
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: 16,
    pointerEvents: 'none',
  },
});
