import { StyleSheet, View } from 'react-native';
import { ListNoItems } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { PaymentAccountCard } from '../paymentAccounts/PaymentAccountCard';
import { usePaymentAccounts } from '../paymentAccounts/usePaymentAccounts';

/** The accounts to which an applicant will be paid. */
export function PayoutAccountsList() {
  const { setPrimary, deletePA, ...accounts } = usePaymentAccounts();
  return (
    <PagedList
      list={accounts}
      failed="Your accounts could not be loaded"
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <PaymentAccountCard
            item={item}
            setPrimary={(account) => void setPrimary(account)}
            deleteAccount={(account) => void deletePA(account)}
          />
        </View>
      )}
      ListEmptyComponent={
        <ListNoItems
          type="transactions"
          text1="TRANSACTION.NO_PAYMENT_ACCOUNTS"
          text2="TRANSACTION.NO_PAYMENT_ACCOUNTS2"
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 12, paddingHorizontal: 16 },
  row: { paddingBottom: 8 },
});
