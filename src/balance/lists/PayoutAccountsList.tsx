import { StyleSheet, View } from 'react-native';
import { EmptyList } from '@/ui/illustrations';
import { AccountRows } from '../paymentAccounts/AccountRows';
import { usePaymentAccounts } from '../paymentAccounts/usePaymentAccounts';

/** The accounts to which an applicant will be paid. */
export function PayoutAccountsList() {
  const accounts = usePaymentAccounts();
  return (
    <View style={styles.page}>
      <AccountRows
        accounts={accounts}
        empty={
          <EmptyList
            type="transactions"
            text1="TRANSACTION.NO_PAYMENT_ACCOUNTS"
            text2="TRANSACTION.NO_PAYMENT_ACCOUNTS2"
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 12 } });
