import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order, OrderListStatus } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { Button } from '@/ui/button/Button';

export interface AvailableComponentProps {
  order: Order;
  /** The list that the order was opened from. */
  status?: OrderListStatus;
  /** Reads the order again. */
  getOrder: () => Promise<unknown>;
}

/** An order that is open for bids, as a writer sees it. */
export function AvailableComponent({ order }: AvailableComponentProps) {
  return (
    <View style={styles.page}>
      <AppText heading size={16} weight="semibold">
        {order.topic}
      </AppText>
      <Button
        size={48}
        color="neutral7"
        txt="Order details"
        pressed={() => navigate('DetailsScreen', { order })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
