import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { accountDate } from '@/core/profile/accountDate';
import type { RefundRequest } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { DateFact } from './DateFact';
import { MoneyState } from './MoneyState';
import { rowStyles } from './rowStyles';

interface RefundCardProps {
  item: RefundRequest;
  deleteRefund: (refund: RefundRequest) => void;
}

/** A refund that a customer has asked for; until it is paid, a swipe deletes it. */
export function RefundCard({ item, deleteRefund }: RefundCardProps) {
  const { baseStyles } = useThemeStyles();
  const { state, modified, request_amount, paid_amount } = item;
  const sum = (label: string, cents: number) => (
    <View style={[rowStyles.sums, styles.sum]}>
      <AppText size={12} tone="second">
        {label}
      </AppText>
      <AppText weight="semibold">{Billing.inDollars(cents)}</AppText>
    </View>
  );
  const row = (
    <View style={[rowStyles.row, styles.row, baseStyles.borderTopUI6, baseStyles.bgUI9]}>
      <View style={styles.facts}>
        <MoneyState of="refund" state={state} />
        <DateFact>{accountDate(modified)}</DateFact>
      </View>
      <View style={styles.sums}>
        {sum(translate('REFUND.REQUESTED'), request_amount)}
        {sum('Paid', paid_amount)}
      </View>
    </View>
  );
  if (!['new', 'pending'].includes(state)) return row;
  return (
    <SwipeableRow
      isSwipeRight
      deleteName={`Delete refund of ${Billing.inDollars(request_amount)}`}
      swipe={() => deleteRefund(item)}
    >
      {row}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  // Large sums go below the date.
  row: { flexWrap: 'wrap' },
  facts: { flexGrow: 1, alignItems: 'flex-start', gap: 8 },
  sums: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  // The sums of all rows stand in columns.
  sum: { minWidth: 72 },
});
