import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Buttons that float over the end of a list. */
export function FloatingFoot({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.foot, { bottom: Math.max(bottom + 8, 16) }]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 16,
    right: 16,
    gap: 8,
    pointerEvents: 'box-none',
  },
});
