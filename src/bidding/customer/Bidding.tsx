import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { Storage } from '@/core/storage';
import { sendEvent } from '@/core/tracking/sendEvent';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { BiddingHeader } from './BiddingHeader';
import { BiddingHelperBanner } from './BiddingHelperBanner';
import { BidsOfTab } from './BidsOfTab';
import { ALL, type BidsTab, BY_RATING, INVITATIONS, LATEST_INVITES, usualSort } from './bidsTab';
import { BiddingEmpty } from './empty/BiddingEmpty';
import { useBidBadges } from './live/useBidBadges';
import { switchToPublic } from './switchToPublic';
import { useOfferTime } from './useOfferTime';

const SORT_KEY = 'default_sort_bidding';

interface BiddingProps {
  order: Order;
  /** Tells which bids are shown, so that the search looks through the same. */
  setSearch: (tab: BidsTab) => void;
}

/**
 * The bids on an order, for its customer. They appear once it is known how they were sorted last,
 * and whether the help of support is offered above them.
 */
export function Bidding(props: BiddingProps) {
  const { id, status, pick_right_expert_feature_date: offeredFrom } = props.order;
  const hasHelp = useFeatureIsOn('pick_right_expert');
  const offer = useOfferTime(`banner${id}`, offeredFrom);
  const [lastSort, setLastSort] = useState<string>();
  useEffect(() => {
    void Storage.getData(SORT_KEY).then((sort) => setLastSort(sort || BY_RATING));
  }, []);
  if (!lastSort || offer.isShown === undefined) return <ScreenLoading />;
  const help = hasHelp && offer.isShown && status === 'BIDDING' && (
    <BiddingHelperBanner order_id={id} closed={offer.close} />
  );
  return <BidTabs {...props} lastSort={lastSort} help={help} />;
}

interface BidTabsProps extends BiddingProps {
  lastSort: string;
  /** Stands above all bids. */
  help: ReactNode;
}

function BidTabs({ order, setSearch, lastSort, help }: BidTabsProps) {
  const { baseStyles } = useThemeStyles();
  const isPrivate = order.is_private ?? false;
  /** How bids are sorted. Invitations always start with the latest. */
  const [bidSort, setBidSort] = useState(lastSort === LATEST_INVITES ? BY_RATING : lastSort);
  const [shown, show] = useState<{ tab: BidsTab; ordering: string }>(
    isPrivate ? { tab: INVITATIONS, ordering: LATEST_INVITES } : { tab: ALL, ordering: bidSort },
  );
  const [badges, countedByReply] = useBidBadges(order.id);
  const { tab, ordering } = shown;
  useEffect(() => setSearch(tab), [setSearch, tab]);

  const changeTabs = (next: BidsTab) => {
    easeOnIOS();
    show({ tab: next, ordering: next === INVITATIONS ? usualSort(next) : bidSort });
  };
  const sorted = (picked: string) => {
    if (picked !== LATEST_INVITES) setBidSort(picked);
    void Storage.storeData(SORT_KEY, picked);
    sendEvent('app_sort_bids');
  };
  const setOrderToPublic = () => switchToPublic(order, () => changeTabs(ALL));
  const empty = (
    <BiddingEmpty order={order} selectedTab={tab} setOrderToPublic={setOrderToPublic} />
  );

  return (
    <View style={[styles.page, baseStyles.background]}>
      <BiddingHeader
        badges={badges}
        isPrivate={isPrivate}
        selectedTab={tab}
        changeTab={changeTabs}
      />
      {isPrivate && tab === ALL ? (
        <ScrollView contentContainerStyle={styles.empty}>
          {help && <View style={styles.help}>{help}</View>}
          {empty}
        </ScrollView>
      ) : (
        <BidsOfTab
          key={tab}
          order={order}
          tab={tab}
          ordering={ordering}
          sorted={sorted}
          countedByReply={countedByReply}
          help={tab === ALL && help}
          empty={empty}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flexGrow: 1 },
  help: { marginTop: 16 },
});
