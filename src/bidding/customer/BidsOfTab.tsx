import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { later } from '@/core/later';
import type { BidBadges } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { BiddingListComponent } from './BiddingListComponent';
import { ALL, type BidsTab } from './bidsTab';
import { FloatingFoot } from './FloatingFoot';
import { openInvitableWriters } from './openBid';
import { PreparingBids } from './PreparingBids';
import { SortBids } from './SortBids';
import { SupportOffer } from './SupportOffer';
import { useBids } from './useBids';

/** The sheet has gone by then. */
const SORT_DELAY_MS = 1000;
/** With so many bids there is enough to choose from. */
const FEW = 5;
/** Fewer rows leave room for a button below them. */
const FILLS_THE_LIST = 3;

interface BidsOfTabProps {
  order: Order;
  tab: BidsTab;
  /** How the rows are sorted at first. */
  ordering: string;
  /** The customer has picked another sort. */
  sorted: (ordering: string) => void;
  countedByReply: (badges: BidBadges) => void;
  /** Stands where there are no rows. */
  empty: ReactNode;
}

/** One of the three lists, and what can be done with it. */
export function BidsOfTab(props: BidsOfTabProps) {
  const { order, tab, ordering, sorted, countedByReply, empty } = props;
  const { list, rows, newCount, newBids } = useBids(order, tab, ordering);
  const [isSorting, setSorting] = useState(false);

  const badges = list.data?.badges;
  const tellCount = useEffectEvent(countedByReply);
  useEffect(() => {
    if (badges) tellCount(badges);
  }, [badges]);

  const sort = async (picked: string) => {
    sorted(picked);
    setSorting(true);
    await later(SORT_DELAY_MS);
    await list.filter({ ordering: picked });
    setSorting(false);
  };

  const count = rows?.length ?? 0;
  const isBidding = order.status === 'BIDDING';
  const isWaiting = isBidding && !order.is_private && tab === ALL && count > 0 && count <= FEW;
  const showMore = (color: 'neutral7' | 'neutral9') =>
    newCount > 0 && (
      <Button
        size={48}
        color={color}
        newBidsFlow
        chatBidsAvatars={newBids}
        pressed={list.load}
      />
    );
  const support = tab === ALL && isBidding && <SupportOffer order={order} />;

  return (
    <View style={styles.page}>
      {count > 0 && (
        <View style={styles.sort}>
          <SortBids tab={tab} ordering={String(list.query.ordering)} sort={(by) => void sort(by)} />
        </View>
      )}
      {isWaiting && <PreparingBids />}
      <RecordFrame
        of={{ record: rows, failure: list.hasFailed, load: list.load }}
        failed="The bids could not be loaded"
      >
        {(shown) =>
          shown.length > 0 ? (
            <BiddingListComponent
              list={{ ...list, rows: shown }}
              order={order}
              isDimmed={isSorting}
              header={support}
              footer={shown.length < FILLS_THE_LIST && showMore('neutral7')}
              hasFoot={isBidding}
            />
          ) : (
            <ScrollView
              contentContainerStyle={styles.empty}
              refreshControl={<ListRefresh refresh={list.load} />}
            >
              <View style={styles.above}>
                {tab === ALL && showMore('neutral7')}
                {support}
              </View>
              {empty}
            </ScrollView>
          )
        }
      </RecordFrame>
      {count > 0 && (
        <FloatingFoot>
          {tab === ALL && count >= FILLS_THE_LIST && showMore('neutral9')}
          {isBidding && (
            <Button
              size={48}
              color="primary"
              txt={translate('ASSIGN.INVITE_WRITERS')}
              pressed={() => openInvitableWriters(order)}
            />
          )}
        </FloatingFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sort: { paddingBottom: 4 },
  empty: { flexGrow: 1 },
  above: { paddingHorizontal: 16, paddingTop: 12, gap: 12 },
});
