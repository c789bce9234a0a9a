import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from './theme';
import { useBottomInset } from './useBottomInset';

const BOTTOM = 16;

/** Lies over the end of a long page, which fades out behind it. */
export function Fade({ children }: { children: ReactNode }) {
  const { colors } = useThemeStyles();
  return (
    <LinearGradient
      colors={[`${colors.ui9}00`, colors.ui9]}
      locations={[0, 0.5]}
      style={styles.fade}
    >
      {children}
    </LinearGradient>
  );
}

/** Holds the button that floats over such a page. */
export function FadedFoot({ children }: { children: ReactNode }) {
  const paddingBottom = BOTTOM + useBottomInset();
  return (
    <Fade>
      <View style={[styles.foot, { paddingBottom }]}>
        <View style={styles.button}>{children}</View>
      </View>
    </Fade>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  foot: { alignItems: 'center', paddingTop: 24, pointerEvents: 'box-none' },
  button: { width: '90%', maxWidth: 480 },
});
