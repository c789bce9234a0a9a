import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { BidChatButton, ShortlistButton } from './BidButton';
import { ContractStarted } from './ContractStarted';

export interface BidHandlers {
  actionShortlist: () => unknown;
  hire: () => unknown;
  unInviteWriter: () => unknown;
  undecline: () => unknown;
  openChat: () => void;
}

interface HireBarProps extends BidHandlers {
  bid: OrderBid;
  canHire: boolean;
  hasInvite: boolean;
  isDeclined: boolean;
  /** On a card the buttons need another background. */
  raised?: boolean;
}

/** What a customer can do with a bid or an invitation. */
export function HireBar({
  bid,
  canHire,
  hasInvite,
  isDeclined,
  raised,
  ...handlers
}: HireBarProps) {
  const { status, state, is_invitation: isInvitation = false, hired = false } = bid;
  const color = raised ? 'neutral9' : 'neutral7';
  const price = Billing.inDollars(bid.price ?? 0);
  return (
    <View style={styles.row}>
      {!isInvitation && !hired && (
        <ShortlistButton raised={raised} bid={bid} pressed={handlers.actionShortlist} />
      )}
      <View style={styles.middle}>
        {hired && <ContractStarted />}
        {canHire && !isDeclined && !hired && (
          <Button
            size={48}
            color="green"
            txt={`Hire by ${price}`}
            disabled={status !== 'OPENED'}
            pressed={handlers.hire}
          />
        )}
        {hasInvite && !hired && (
          <Button
            size={48}
            color={color}
            txt={translate('INVITE.CANCEL_INVITE')}
            disabled={state !== 'OPENED'}
            pressed={handlers.unInviteWriter}
          />
        )}
        {isDeclined && (
          <Button
            size={48}
            color={color}
            txt={translate('ORDER_BIDDING_ITEM.UNDO_DECLINE')}
            pressed={handlers.undecline}
          />
        )}
      </View>
      <BidChatButton raised={raised} bid={bid} pressed={handlers.openChat} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  middle: { flex: 1, gap: 8 },
});
