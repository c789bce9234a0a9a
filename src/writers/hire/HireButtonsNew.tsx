import Bookmark from 'lucide-react-native/icons/bookmark';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { navigate } from '@/core/navigation';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useBidActions } from './useBidActions';

interface SquareProps {
  label: string;
  pressed: () => void;
  disabled?: boolean;
  selected?: boolean;
  children: ReactNode;
}

function Square({ label, pressed, disabled = false, selected, children }: SquareProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={label}
      aria-pressed={selected}
      disabled={disabled}
      handlePress={pressed}
      style={[styles.square, baseStyles.bgUI7, disabled && styles.dimmed]}
    >
      {children}
    </PressableScale>
  );
}

interface HireButtonsNewProps {
  bid: OrderBid;
  order: { id: number };
  wr: PublicProfile;
  change: (fields: Partial<OrderBid>) => void;
  /** The customer takes the bid into account again. */
  undeclined: () => void;
}

/** What a customer can do with the bid or the invitation that led to the profile. */
export function HireButtonsNew({ bid, order, wr, change, undeclined }: HireButtonsNewProps) {
  const { baseStyles, colors } = useThemeStyles();
  const actions = useBidActions({ bid, orderId: order.id, writerId: wr.id, change, undeclined });
  const { status, canceled_status, state, chat_info, is_invitation = false } = bid;

  const isDeclined = canceled_status === 'BID_DECLINED';
  const hasInvite = state === 'OPENED' || state === 'UNINVITED';
  const unread = chat_info?.unread_messages ?? 0;
  const canChat = is_invitation || (Boolean(chat_info) && bid.invite_state !== 'DECLINE');
  const price = Billing.toMask(Billing.unAmount(bid.price ?? 0));

  const hire = () => (bid.confirmed ? navigate('HireWriter', { id: wr.id, wr }) : actions.askToConfirm());
  const openChat = () => {
    if (!chat_info) return;
    const chat = { ...chat_info, chat_id: chat_info.id };
    navigate('Chat', { chat, order_id: order.id, bid, wr, order });
  };

  return (
    <View style={styles.row}>
      {!is_invitation && (
        <Square
          label="Shortlist"
          selected={bid.shortlisted ?? false}
          disabled={status === 'CANCELED'}
          pressed={() => void actions.shortlist()}
        >
          <Bookmark
            size={20}
            color={bid.shortlisted ? colors.primary : colors.ui1}
            fill={bid.shortlisted ? colors.primary : 'none'}
          />
        </Square>
      )}
      <View style={styles.middle}>
        {Boolean(status) && !isDeclined && (
          <Button
            size={48}
            color="green"
            txt={`Hire by ${price}`}
            disabled={status !== 'OPENED'}
            pressed={hire}
          />
        )}
        {hasInvite && (
          <Button
            size={48}
            color="neutral7"
            txt={translate('INVITE.CANCEL_INVITE')}
            disabled={state === 'UNINVITED'}
            pressed={actions.askToCancelInvite}
          />
        )}
        {isDeclined && (
          <Button size={48} color="neutral7" txt="Undo decline" pressed={actions.undoDecline} />
        )}
      </View>
      <Square label="Chat" disabled={!canChat} pressed={openChat}>
        <MessageCircle size={20} color={colors.ui1} />
        {unread > 0 && (
          <View
            style={[baseStyles.badge, baseStyles.badgeh15, baseStyles.badgePurple, styles.unread]}
          >
            <AppText size={10} tone="white">
              {unread}
            </AppText>
          </View>
        )}
      </Square>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, width: '100%' },
  middle: { flex: 1, gap: 8 },
  square: {
    width: 48,
    height: 48,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.5 },
  unread: { position: 'absolute', top: -6, right: -6 },
});
