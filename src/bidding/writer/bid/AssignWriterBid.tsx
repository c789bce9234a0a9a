import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { useThemeStyles } from '@/ui/theme';
import { AddOnsNotice } from './AddOnsNotice';
import { BidButtons } from './BidButtons';
import { BidFacts } from './BidFacts';
import { BidMarks } from './BidMarks';
import { BidMessages } from './BidMessages';
import { Countdown } from './Countdown';
import { useBidGate } from './useBidGate';

/** Invited and favorite writers may bid beyond the limit. */
const isWelcome = ({ is_favourite, has_invite, invite_state }: Order) =>
  is_favourite || (has_invite && invite_state !== 'CANCELED');

/** The state of the writer's bid, with the buttons for the next steps. */
export function AssignWriterBid({ order }: { order: Order }) {
  const { baseStyles } = useThemeStyles();
  const addOnsSheet = useRef<SheetHandle>(null);
  const { isLimitReached, secondsLeft, open } = useBidGate(order);
  const isCounting = secondsLeft !== 0;
  const isLimited = isLimitReached && !isWelcome(order);
  const { draft_deadline } = order;
  const vas_features = order.vas_features ?? [];

  const openForm = () => navigate('PlaceBid', { order, type: 'place' });
  const placeMyBid = () => {
    if (vas_features.some((feature) => !feature.is_benefit)) addOnsSheet.current?.present();
    else openForm();
  };

  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <BidMarks order={order} />
      <BidFacts order={order} />
      {isCounting && secondsLeft && <Countdown seconds={secondsLeft} ended={open} />}
      <BidMessages order={order} isLimited={isLimited && !isCounting} />
      <BidButtons order={order} isHeld={isCounting || isLimited} placeMyBid={placeMyBid} />
      {/* Without this, a drag would move the sheet instead of scrolling the add-ons. */}
      <AppBottomSheet bottomSheetRef={addOnsSheet} enableContentPanningGesture={false}>
        <AddOnsNotice
          vas_features={vas_features}
          draftDeadline={draft_deadline}
          navigateToPlaceBid={(isCanceled) => {
            addOnsSheet.current?.dismiss();
            if (!isCanceled) openForm();
          }}
        />
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
});
