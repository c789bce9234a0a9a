import { StyleSheet, View } from 'react-native';
import { ListNoItems } from '@/ui/illustrations';
import { Sample } from '../Sample';

export function Illustrations() {
  return (
    <>
      <Sample title="orders: active">
        <ListNoItems
          type="orders"
          status="active"
          text1="ORDERS.NO_ORDERS_PARAMS"
          text2="ORDERS.CLOSED_MSG"
        />
      </Sample>
      <Sample title="transactions with a button">
        <ListNoItems
          type="transactions"
          status="payment-accounts"
          text1="TRANSACTION.NO_FOUND_PAYMENTS"
          addButton
          buttonText="TRANSACTION.ADD_NEW"
        />
      </Sample>
      <Sample title="closed and draft orders, notifications, search, reviews, favourite and blocked writers">
        <View style={styles.grid}>
          <ListNoItems type="orders" status="closed" />
          <ListNoItems type="orders" status="draft" />
          <ListNoItems type="notifs" />
          <ListNoItems type="search" />
          <ListNoItems type="reviews" />
          <ListNoItems type="writers" status="my" />
          <ListNoItems type="writers" status="blocked" />
        </View>
      </Sample>
      <Sample title="all writers">
        <ListNoItems type="writers" status="all" text1="WRITERS.NO_WRITERS" />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -16, justifyContent: 'center' },
});
