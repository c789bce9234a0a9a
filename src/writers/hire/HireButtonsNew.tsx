import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { Billing } from '@/core/billing';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { BidChatButton, ShortlistButton } from './BidButton';
import { bidActions } from './bidActions';
import { ContractStarted } from './ContractStarted';
import { HireSheet } from './HireSheet';

interface HireButtonsNewProps {
  bid: OrderBid;
  order: Order;
  wr: PublicProfile;
  change: (fields: Partial<OrderBid>) => void;
  /** The customer takes the bid into account again. */
  undeclined: () => void;
}

/** What a customer can do with the bid or the invitation that led to the profile. */
export function HireButtonsNew({ bid, order, wr, change, undeclined }: HireButtonsNewProps) {
  const [isHiring, setHiring] = useState(false);
  const actions = bidActions({ bid, order, writer: wr, change });
  const { status, canceled_status, state, is_invitation = false, hired } = bid;

  const isDeclined = canceled_status === 'BID_DECLINED';
  const hasInvite = state === 'OPENED' || state === 'UNINVITED';
  const price = Billing.toMask(Billing.unAmount(bid.price ?? 0));

  const undoDecline = async () => {
    if (await actions.answer('undecline')) undeclined();
  };

  return (
    <View style={styles.row}>
      {!is_invitation && !hired && (
        <ShortlistButton
          bid={bid}
          pressed={() => void actions.shortlist(Auth.currentUserValue?.id)}
        />
      )}
      <View style={styles.middle}>
        {hired && <ContractStarted />}
        {Boolean(status) && !isDeclined && !hired && (
          <Button
            size={48}
            color="green"
            txt={`Hire by ${price}`}
            disabled={status !== 'OPENED'}
            pressed={() => (bid.confirmed ? setHiring(true) : actions.askToConfirm())}
          />
        )}
        {hasInvite && !hired && (
          <Button
            size={48}
            color="neutral7"
            txt={translate('INVITE.CANCEL_INVITE')}
            disabled={state === 'UNINVITED'}
            pressed={() => actions.askToCancelInvite()}
          />
        )}
        {isDeclined && (
          <Button size={48} color="neutral7" txt="Undo decline" pressed={undoDecline} />
        )}
      </View>
      <BidChatButton bid={bid} pressed={actions.openChat} />
      {isHiring && (
        <HireSheet
          bid={bid}
          order={order}
          hired={() => change({ hired: true })}
          closed={() => setHiring(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '100%' },
  middle: { flex: 1, gap: 8 },
});
