import { ScrollView, StyleSheet, View } from 'react-native';
import { chatIdOf, openOrderChat } from '@/core/chats/openChat';
import { later } from '@/core/later';
import { navigate } from '@/core/navigation';
import type { Order, OrderListStatus } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { AssignWriterBid } from './bid/AssignWriterBid';
import { CustomerCard } from './order/CustomerCard';
import { OrderSummary } from './order/OrderSummary';

const REFRESH_MS = 1500;

interface AvailableComponentProps {
  order: Order;
  /** The list that the order was opened from. */
  status?: OrderListStatus;
  /** Reads the order again. */
  getOrder: () => Promise<unknown>;
}

/** An order that is open for bids, as a writer sees it. */
export function AvailableComponent({ order, status, getOrder }: AvailableComponentProps) {
  const refresh = () => {
    void getOrder();
    return later(REFRESH_MS);
  };
  return (
    <ScrollView
      refreshControl={<ListRefresh refresh={refresh} />}
      contentContainerStyle={styles.page}
    >
      <CustomerCard customer={order.customer} />
      <OrderSummary order={order} marksNewFiles={status === 'bidding'} />
      <View style={styles.buttons}>
        <Button
          size={48}
          textSize={14}
          color="neutral7"
          icon="page"
          txt={translate('ORDER_DETAILS.ORDER_DETAILS')}
          extraStyles={styles.button}
          pressed={() => navigate('DetailsScreen', { order })}
        />
        <StartChat order={order} />
      </View>
      <AssignWriterBid order={order} />
    </ScrollView>
  );
}

function StartChat({ order }: { order: Order }) {
  if (!chatIdOf(order)) return null;
  return (
    <Button
      size={48}
      textSize={14}
      color="primary"
      icon="chat"
      txt={translate('CHAT_BUTTON.START')}
      disabled={order.chat_info?.is_locked}
      extraStyles={styles.button}
      pressed={() => openOrderChat(order)}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 32, gap: 12 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 8 },
});
