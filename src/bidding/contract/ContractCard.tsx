import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { PercentBar } from '@/ui/progress/PercentBar';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { Figure } from './Figure';
import { earlyEnd } from './figures';

interface ContractCardProps {
  order: Order;
  /** The total for the customer, or the share for the writer. */
  worth: ReactNode;
  /** Start and end of the contract, as far as they are known. */
  started?: string;
  ended?: string;
  /** The released and remaining sums. */
  children: ReactNode;
}

/** A contract's money and dates, and why it ended early. */
export function ContractCard({ order, worth, started, ended, children }: ContractCardProps) {
  const { baseStyles } = useThemeStyles();
  const end = earlyEnd(order);
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      {worth}
      <PercentBar
        name={translate('RELEASE_PAYMENT.RELEASED')}
        width={Math.max(order.contract?.paid_percent ?? 0, 0)}
      />
      {children}
      {Boolean(started || ended) && (
        <View style={styles.apart}>
          {Boolean(started) && (
            <Figure size={12} label={translate('RELEASE_PAYMENT.STARTED')}>
              {started}
            </Figure>
          )}
          {Boolean(ended) && (
            <Figure size={12} label={translate('RELEASE_PAYMENT.ENDED')}>
              {ended}
            </Figure>
          )}
        </View>
      )}
      {end && (
        <View style={[styles.end, baseStyles.bgUI8]}>
          <AppText tone="danger">
            {end.title}
            {end.reason && ': '}
            <AppText tone="danger" weight="bold">
              {end.reason}
            </AppText>
          </AppText>
          {Boolean(end.comment) && <AppText>{end.comment}</AppText>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
  apart: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  end: { padding: 12, gap: 4, borderRadius: 8 },
});
