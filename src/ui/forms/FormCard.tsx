import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** The card around the fields of a form. */
export function FormCard({ children }: { children: ReactNode }) {
  const { baseStyles } = useThemeStyles();
  return <View style={[styles.card, baseStyles.bgUI7]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { gap: 16, marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 12 },
});
