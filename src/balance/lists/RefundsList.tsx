import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { RefundCard } from '../cards/RefundCard';
import { openRefund } from '../refund/openRefund';
import { useRequests } from './useRequests';

/** A customer's refunds, and the button to request one. */
export function RefundsList({ amount }: { amount?: number }) {
  const navigation = useNavigation();
  const { list, remove } = useRequests('refund/customer', Billing.deleteRefundReq, amount);
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <Button
          size={48}
          color="primary"
          txt={translate('PAYMENT_BAR.REQUEST_REFUND')}
          pressed={() => openRefund(navigation.isFocused)}
        />
      </View>
      <PagedList
        list={list}
        failed="Your refunds could not be loaded"
        renderItem={({ item }) => (
          <RefundCard key={item.id} item={item} deleteRefund={(refund) => void remove(refund)} />
        )}
        ListEmptyComponent={
          <EmptyList
            type="transactions"
            text1="TRANSACTION.NO_REFUND"
            text2="TRANSACTION.NO_REFUND2"
            resZero={list.query.amount !== undefined}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, band: { padding: 16 } });
