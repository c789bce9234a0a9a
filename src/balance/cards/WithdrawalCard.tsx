import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { WithdrawRequest } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { DividedRow } from '@/ui/DividedRow';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { shortenCardNumber } from '../shownInfo';
import { DateFact } from './DateFact';
import { signedMoney } from './moneyLook';
import { MoneyState } from './MoneyState';
import { rowStyles } from './rowStyles';

dayjs.extend(localizedFormat);

interface WithdrawalCardProps {
  item: WithdrawRequest;
  deleteWithdraw: (withdrawal: WithdrawRequest) => void;
}

/** A withdrawal that a writer has asked for; while it is new, a swipe deletes it. */
export function WithdrawalCard({ item, deleteWithdraw }: WithdrawalCardProps) {
  const { baseStyles } = useThemeStyles();
  const { id, state, created, request_amount, fees, user_payment_method: target } = item;
  return (
    <SwipeableRow
      isSwipeRight={state === 'New'}
      deleteName={`Delete withdrawal ${id}`}
      swipe={() => deleteWithdraw(item)}
    >
      <View style={[rowStyles.row, styles.card, baseStyles.borderTopUI6, baseStyles.bgUI9]}>
        <AppText>
          <AppText weight="semibold">{target?.title}</AppText>{' '}
          {shortenCardNumber(target?.info ?? '')}
        </AppText>
        <View style={styles.line}>
          <DividedRow wraps style={styles.facts}>
            <MoneyState of="withdrawal" state={state} />
            <DateFact>{dayjs(created).format('LL')}</DateFact>
            <AppText size={12} tone="second">
              ID: {id}
            </AppText>
          </DividedRow>
          <View style={rowStyles.sums}>
            <AppText weight="semibold">{signedMoney(item, request_amount)}</AppText>
            <AppText size={12} tone="second">
              {translate('PAYMENT_BAR.FEE')}: {Billing.inDollars(fees)}
            </AppText>
          </View>
        </View>
      </View>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  // The account has a line of its own, where a long address has room.
  card: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1 },
});
