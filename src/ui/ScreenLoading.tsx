import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** Most screens load faster than this, and show no spinner. */
const SHOWN_AFTER_MS = 250;

/** Shown while the code or the content of a screen is loading. */
export function ScreenLoading() {
  const { colors } = useThemeStyles();
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SHOWN_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.fill, !isLong && styles.unseen]}>
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  unseen: { opacity: 0 },
});
