import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BidBadges } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { BiddingListComponent } from './BiddingListComponent';
import { BidsFoot } from './BidsFoot';
import { ALL, type BidsTab } from './bidsTab';
import { MoreBids } from './MoreBids';
import { PreparingBids } from './PreparingBids';
import { SortBids } from './SortBids';
import { useBids } from './useBids';

/** Up to this number of bids, a hint says that more are being prepared. */
const FEW = 5;
/** With fewer rows, the button for new bids is part of the list; otherwise it stays below it. */
const FILLS_THE_LIST = 3;
/** Gives the sheet time to close. */
const SORT_DELAY_MS = 1000;

interface BidsOfTabProps {
  order: Order;
  tab: BidsTab;
  /** How the rows are sorted at first. */
  ordering: string;
  /** The customer has picked another sort. */
  sorted: (ordering: string) => void;
  /** A reply has brought new counters for the tabs. */
  countedByReply: (badges: BidBadges) => void;
  /** Stands above the rows. */
  help: ReactNode;
  /** Stands where there are no rows. */
  empty: ReactNode;
}

/** One of the three lists, and what can be done with it. */
export function BidsOfTab(props: BidsOfTabProps) {
  const { order, tab, ordering, sorted, countedByReply, help, empty } = props;
  const { list, rows, newBids } = useBids(order, tab, ordering);
  const loadNew = () => list.pager.load();

  const badges = list.data?.badges;
  const tellCount = useEffectEvent(countedByReply);
  useEffect(() => {
    if (badges) tellCount(badges);
  }, [badges]);

  const pick = (picked: string) => {
    sorted(picked);
    void list.pager.filter({ ordering: picked }, SORT_DELAY_MS);
  };

  const count = rows?.length ?? 0;
  const isOpen = order.status === 'BIDDING' && !order.is_private;
  const isWaiting = tab === ALL && isOpen && count > 0 && count <= FEW;
  const floating = tab === ALL && count >= FILLS_THE_LIST ? newBids : [];
  const more = newBids.length > 0 && count < FILLS_THE_LIST && (
    <MoreBids bids={newBids} load={loadNew} />
  );

  return (
    <View style={styles.page}>
      {count > 0 && (
        <View style={styles.sort}>
          <SortBids tab={tab} ordering={String(list.query.ordering)} sort={pick} />
        </View>
      )}
      {isWaiting && <PreparingBids />}
      <RecordFrame
        of={{ record: rows, failure: list.failure, load: () => list.pager.load() }}
        failed="The bids could not be loaded"
      >
        {(shown) =>
          shown.length > 0 ? (
            <BiddingListComponent
              list={{ ...list, rows: shown }}
              order={order}
              uninvited={() => void list.pager.refresh()}
              isDimmed={list.isFiltering}
              header={help}
              footer={more}
            />
          ) : (
            <ScrollView
              contentContainerStyle={styles.empty}
              refreshControl={<ListRefresh refresh={() => list.pager.load()} />}
            >
              {tab === ALL && more && <View style={styles.above}>{more}</View>}
              {help && <View style={styles.help}>{help}</View>}
              {empty}
            </ScrollView>
          )
        }
      </RecordFrame>
      {(floating.length > 0 || (count > 0 && order.status === 'BIDDING')) && (
        <BidsFoot order={order} newBids={floating} loadNew={loadNew} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sort: { paddingBottom: 4 },
  empty: { flexGrow: 1 },
  help: { marginTop: 16 },
  above: { marginTop: 16, marginHorizontal: 16 },
});
