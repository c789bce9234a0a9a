import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Billing } from '@/core/billing';
import { AppText, type AppTextProps } from '@/ui/text/AppText';

interface FigureProps extends Pick<AppTextProps, 'size' | 'tone' | 'style'> {
  label: string;
  children: ReactNode;
}

/** One fact of a contract: what it is, and how much. */
export function Figure({ label, size = 14, tone = 'second', style, children }: FigureProps) {
  return (
    <AppText size={size} tone={tone} style={[styles.figure, style]}>
      {label}:{' '}
      <AppText size={size} weight="semibold">
        {children}
      </AppText>
    </AppText>
  );
}

/** The bonus that was paid on top, shown after a sum. */
export function Bonus({ cents = 0, size }: { cents?: number; size: AppTextProps['size'] }) {
  if (cents <= 0) return null;
  return (
    <AppText size={size} weight="semibold" tone="warning">
      {` + ${Billing.inDollars(cents)}`}
    </AppText>
  );
}

const styles = StyleSheet.create({ figure: { flexShrink: 1 } });
