import { StyleSheet, View } from 'react-native';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { MoreBids } from './MoreBids';
import { navigateToInviteWritersBidding } from './navigateToBid';

interface BidsFootProps {
  order: Order;
  newBids: OrderBid[];
  loadNew: () => Promise<unknown>;
}

/** The buttons below the bids. */
export function BidsFoot({ order, newBids, loadNew }: BidsFootProps) {
  return (
    <FadedFoot>
      <View style={styles.buttons}>
        {newBids.length > 0 && <MoreBids bids={newBids} load={loadNew} />}
        {order.status === 'BIDDING' && (
          <Button
            size={48}
            color="primary"
            txt={translate('ASSIGN.INVITE_WRITERS')}
            pressed={() => navigateToInviteWritersBidding(order)}
          />
        )}
      </View>
    </FadedFoot>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8 } });
