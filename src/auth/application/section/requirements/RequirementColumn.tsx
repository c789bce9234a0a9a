import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One of two columns beside each other. */
export function RequirementColumn({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

const styles = StyleSheet.create({ column: { width: '46%' } });
