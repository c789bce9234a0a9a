import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from './theme';
import { useBottomInset } from './useBottomInset';

const BOTTOM = 16;

/** Holds what floats over the end of a long page, which fades out behind it. */
export function FadedFoot({ children }: { children: ReactNode }) {
  const { colors } = useThemeStyles();
  const bottom = useBottomInset();
  return (
    <LinearGradient
      colors={[`${colors.ui9}00`, colors.ui9]}
      locations={[0, 0.5]}
      style={[styles.foot, { paddingBottom: BOTTOM + bottom }]}
    >
      <View style={styles.button}>{children}</View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: 24,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: { width: '90%', maxWidth: 480 },
});
