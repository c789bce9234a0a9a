import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';

interface SummaryRowProps {
  title: string;
  info?: string;
  /** What follows the value, or stands in its place. */
  children?: ReactNode;
}

/** One fact of the order that is about to be placed. */
export function SummaryRow({ title, info, children }: SummaryRowProps) {
  return (
    <View style={styles.row}>
      <AppText tone="second" style={styles.title}>
        {title}:
      </AppText>
      <View style={styles.value}>
        {info !== undefined && <AppText>{info}</AppText>}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 24 },
  title: { flex: 2 },
  value: { flex: 3, gap: 4, alignItems: 'flex-start' },
});
