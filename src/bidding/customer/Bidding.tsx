import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Orders } from '@/orders/Orders';
import { Button } from '@/ui/button/Button';
import { ListNoItems } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import { WriterCard } from '@/writers/card/WriterCard';

export interface BiddingProps {
  order: Order;
  /** The screen was opened for a private order. */
  is_private?: boolean;
  /** Tells which bids are shown, so that the search looks through the same: all, shortlisted, invitations. */
  setSearch: (tab: 0 | 1 | 2) => void;
}

/** The bids on an order, for its customer. */
export function Bidding({ order }: BiddingProps) {
  const bids = usePagedList(() => Orders.getBidsSearch(order.id), {
    reloadOn: ['getBids', 'bidShortlisted'],
    isLive: true,
  });
  return (
    <PagedList
      list={bids}
      failed="The bids could not be loaded"
      contentContainerStyle={styles.page}
      renderItem={({ item: bid }) => (
        <View style={styles.row}>
          <WriterCard
            bid={bid}
            writer={bid.executor}
            order={order}
            fromBidding
            showUnblock
            pressed={() =>
              navigate('BidScreen', { id: bid.executor.id, bid, currOrder: order })
            }
          />
        </View>
      )}
      ListHeaderComponent={
        <View style={styles.head}>
          <AppText heading size={16} weight="semibold">
            {order.topic}
          </AppText>
          <Button
            size={48}
            color="neutral7"
            txt="Order details"
            pressed={() => navigate('DetailsScreen', { order })}
          />
          {order.status === 'BIDDING' && (
            <Button
              size={48}
              color="primary"
              txt={translate('ASSIGN.INVITE_WRITERS')}
              pressed={() =>
                navigate('InviteWritersBidding', { order, action: 'invite_writers' })
              }
            />
          )}
        </View>
      }
      ListEmptyComponent={
        <ListNoItems type="bidding" text1="ASSIGN.ORDER_RECEIVED" text2="ASSIGN.OUR_EXPERTS" />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  head: { gap: 16, paddingBottom: 12 },
  row: { paddingVertical: 4 },
});
