import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { WithdrawalCard } from '../cards/WithdrawalCard';
import { useWithdrawPermission } from '../withdraw/useWithdrawPermission';
import { useRequests } from './useRequests';

/** A writer's withdrawals, and the button to request one. */
export function WithdrawalsList({ amount }: { amount?: number }) {
  const { list, remove } = useRequests('withdraw/executor', Billing.deleteWithdrawReq, amount);
  const { openWithdraw, checkWithdraw } = useWithdrawPermission();
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <Button
          size={40}
          color="primary"
          txt={translate('PAYMENT_BAR.WITHDRAW')}
          pressed={openWithdraw}
        />
      </View>
      <PagedList
        list={list}
        failed="Your withdrawals could not be loaded"
        renderItem={({ item }) => (
          <WithdrawalCard
            key={item.id}
            item={item}
            deleteWithdraw={(withdrawal) => void remove(withdrawal).then(checkWithdraw)}
          />
        )}
        ListEmptyComponent={
          <EmptyList
            type="transactions"
            text1="TRANSACTION.NO_WITHDRAW"
            resZero={list.query.amount !== undefined}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, band: { padding: 16 } });
