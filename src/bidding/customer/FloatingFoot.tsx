import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { LEAST_SPACE } from '@/ui/PageFoot';
import { useThemeStyles } from '@/ui/theme';
import { MoreBids } from './MoreBids';
import { navigateToInviteWritersBidding } from './navigateToBid';

const GAP = 8;
/** The height of a button with its margins. */
export const FLOATING_HEIGHT = 48 + GAP;

interface FloatingFootProps {
  order: Order;
  newBids: OrderBid[];
  loadNew: () => Promise<unknown>;
}

/** The buttons that float over the end of the bids. */
export function FloatingFoot({ order, newBids, loadNew }: FloatingFootProps) {
  const { bottom } = useSafeAreaInsets();
  const { dark } = useThemeStyles();
  return (
    // "Invite writers" stays at its place when the first bid comes in.
    <View style={[styles.foot, { bottom: Math.max(bottom + GAP, LEAST_SPACE) }]}>
      {newBids.length > 0 && (
        <MoreBids
          bids={newBids}
          load={loadNew}
          // In the dark theme a raised surface is lighter.
          color={dark ? 'neutral6' : 'neutral9'}
          style={styles.raised}
        />
      )}
      {order.status === 'BIDDING' && (
        <Button
          size={48}
          color="primary"
          extraStyles={styles.raised}
          txt={translate('ASSIGN.INVITE_WRITERS')}
          pressed={() => navigateToInviteWritersBidding(order)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 16, right: 16, gap: GAP, pointerEvents: 'box-none' },
  raised: { boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)' },
});
