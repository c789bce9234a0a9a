import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formColumn } from './theme';
import { useBottomInset } from './useBottomInset';

/** Between the button and the edge of the screen. */
const LEAST_SPACE = 24;

/** Holds the main button at the end of a screen, clear of the bar that the phone draws there. */
export function PageFoot({ children }: { children: ReactNode }) {
  const paddingBottom = Math.max(useBottomInset() + 8, LEAST_SPACE);
  return <View style={[styles.foot, formColumn, { paddingBottom }]}>{children}</View>;
}

const styles = StyleSheet.create({
  // On a short page the button stands at the end, too.
  foot: { marginTop: 'auto', paddingHorizontal: 16, paddingTop: 12 },
});
