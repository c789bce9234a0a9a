import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formColumn } from './theme';

const LEAST_SPACE = 24;

/** Holds the main button at the end of a screen, clear of the bar that the phone draws there. */
export function PageFoot({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom + 8, LEAST_SPACE);
  return <View style={[styles.foot, formColumn, { paddingBottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ foot: { paddingHorizontal: 16, paddingTop: 12 } });
