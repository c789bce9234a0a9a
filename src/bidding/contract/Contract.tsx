import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { Button } from '@/ui/button/Button';

export interface ContractProps {
  order: Order;
  /** Reads the order again. */
  getOrder: () => Promise<unknown>;
  /** Offers the order to the writers once more. */
  resubmit: () => void;
}

/** An order that has left bidding, with its contract and files. */
export function Contract({ order }: ContractProps) {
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
