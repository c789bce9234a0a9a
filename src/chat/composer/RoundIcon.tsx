import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** The disc behind an icon of the composer. */
export function RoundIcon({ children }: { children: ReactNode }) {
  const { baseStyles } = useThemeStyles();
  return <View style={[styles.disc, baseStyles.bgUI6]}>{children}</View>;
}

const styles = StyleSheet.create({
  disc: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
