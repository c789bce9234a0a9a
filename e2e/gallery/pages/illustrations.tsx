import { StyleSheet, View } from 'react-native';
import { EmptyList } from '@/ui/illustrations';
import { Sample } from '../Sample';

const lists = [
  ['orders', 'closed'],
  ['orders', 'draft'],
  ['notifs'],
  ['search'],
  ['reviews'],
  ['transactions'],
  ['writers', 'my'],
  ['writers', 'blocked'],
] as const;

export function Illustrations() {
  return (
    <>
      <Sample title="orders: active">
        <EmptyList
          type="orders"
          status="active"
          text1="ORDERS.NO_ORDERS_PARAMS"
          text2="ORDERS.CLOSED_MSG"
        />
      </Sample>
      <Sample title="transactions with a button">
        <EmptyList
          type="transactions"
          status="payment-accounts"
          text1="TRANSACTION.NO_FOUND_PAYMENTS"
          addButton
          buttonText="TRANSACTION.ADD_NEW"
        />
      </Sample>
      <Sample title="closed and draft orders, notifications, search, reviews, favourite and blocked writers">
        <View style={styles.grid}>
          {lists.map(([type, status]) => (
            <View key={`${type} ${status}`} style={styles.cell}>
              <EmptyList type={type} status={status} />
            </View>
          ))}
        </View>
      </Sample>
      <Sample title="all writers">
        <EmptyList type="writers" status="all" text1="WRITERS.NO_WRITERS" />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16 },
  // Two discs are a little wider than the phone.
  cell: { width: 195, transform: [{ scale: 0.95 }] },
});
