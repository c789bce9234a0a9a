import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { BidChatButton, ShortlistButton } from '../hire/BidButton';
import { ContractStarted } from '../hire/ContractStarted';

export interface BidHandlers {
  actionShortlist: () => void;
  hire: () => void;
  unInviteWriter: () => void;
  undecline: () => void;
  openChat: () => void;
}

interface BidButtonsProps extends BidHandlers {
  bid: OrderBid;
  fromBidding: boolean;
}

/** What a customer can do with a bid or an invitation of the list. */
export function BidButtons({ bid, fromBidding, ...handlers }: BidButtonsProps) {
  const { status, is_invitation: isInvitation = false, state, hired } = bid;
  const isDeclined = bid.cancel_status === 'BID_DECLINED';
  // An invitation has no price before its writer has answered it.
  const canBeHired = fromBidding && Boolean(status && bid.price) && !isDeclined && !hired;
  const price = Billing.toMask(Billing.unAmount(bid.price ?? 0));
  return (
    <View style={styles.row}>
      {!isInvitation && !hired && (
        <ShortlistButton raised bid={bid} pressed={handlers.actionShortlist} />
      )}
      <View style={styles.middle}>
        {hired && <ContractStarted />}
        {canBeHired && (
          <Button
            size={48}
            color="green"
            txt={`Hire by ${price}`}
            disabled={status !== 'OPENED'}
            pressed={handlers.hire}
          />
        )}
        {fromBidding && !hired && state === 'OPENED' && (
          <Button
            size={48}
            color="neutral9"
            txt={translate('INVITE.CANCEL_INVITE')}
            pressed={handlers.unInviteWriter}
          />
        )}
        {isDeclined && (
          <Button size={48} color="neutral9" txt="Undo decline" pressed={handlers.undecline} />
        )}
      </View>
      <BidChatButton raised bid={bid} pressed={handlers.openChat} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  middle: { flex: 1, gap: 8 },
});
