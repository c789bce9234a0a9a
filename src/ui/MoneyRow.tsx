import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { AppText, type AppTextProps } from './text/AppText';

interface MoneyRowProps extends Pick<AppTextProps, 'size'> {
  label: string;
  /** Nothing while the sum is not known. */
  cents?: number;
  /** `main` for the sum that counts most, `danger` for money that is missing. */
  tone?: 'main' | 'danger';
  /** Stands in place of the sum. */
  children?: ReactNode;
}

/** A label and a sum of money in one row. */
export function MoneyRow({ label, cents, size, tone, children }: MoneyRowProps) {
  return (
    <View accessible style={styles.row}>
      <AppText size={size} tone={tone ?? 'second'} style={styles.label}>
        {label}
      </AppText>
      {children ?? (
        <AppText size={size} weight="semibold" tone={tone}>
          {cents === undefined ? '' : Billing.inDollars(Math.round(cents))}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
});
