import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { PagedList, type PagedRows } from '@/ui/lists/PagedList';
import { useBottomInset } from '@/ui/useBottomInset';
import { WriterCard } from '@/writers/card/WriterCard';
import { navigateToBidScreen } from './navigateToBid';

interface BiddingListProps {
  list: PagedRows<OrderBid>;
  order: Order;
  /** An invitation was taken back. */
  uninvited: () => void;
  /** Other rows are being loaded, such as after a new sort. */
  isDimmed: boolean;
  header: ReactNode;
  footer: ReactNode;
}

// An invitation and a bid can have the same number.
const keyOf = ({ id, invite_id }: OrderBid) => (invite_id ? `invitation ${invite_id}` : String(id));

/** The writers who bid on an order, or were invited to. */
export function BiddingListComponent(props: BiddingListProps) {
  const { list, order, uninvited, isDimmed, header, footer } = props;
  const paddingBottom = 8 + useBottomInset();
  return (
    <View style={[styles.page, isDimmed && styles.dimmed]}>
      <PagedList
        list={list}
        failed="The bids could not be loaded"
        keyOf={keyOf}
        contentContainerStyle={{ paddingBottom }}
        renderItem={({ item: bid }) => (
          <View style={styles.row}>
            <WriterCard
              bid={bid}
              writer={bid.executor}
              order={order}
              avatarSize={48}
              fromBidding
              showUnblock
              inviteBid={uninvited}
              pressed={() => navigateToBidScreen(bid, order)}
            />
          </View>
        )}
        ListHeaderComponent={header}
        ListFooterComponent={footer ? <View style={styles.more}>{footer}</View> : null}
        ListEmptyComponent={null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  dimmed: { opacity: 0.5 },
  row: { paddingHorizontal: 16, paddingBottom: 12 },
  more: { paddingTop: 4, paddingHorizontal: 16 },
});
