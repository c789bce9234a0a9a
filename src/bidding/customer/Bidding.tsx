import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { Button } from '@/ui/button/Button';

export interface BiddingProps {
  order: Order;
  /** The screen was opened for a private order. */
  is_private?: boolean;
  /** Tells which bids are shown, so that the search looks through the same: all, shortlisted, invitations. */
  setSearch: (tab: 0 | 1 | 2) => void;
}

/** The bids on an order, for its customer. */
export function Bidding({ order }: BiddingProps) {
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
