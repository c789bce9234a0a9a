import Bookmark from 'lucide-react-native/icons/bookmark';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { hasBidChat } from '@/core/chats/openChat';
import type { OrderBid } from '@/core/records/bid';
import { PressableScale } from '@/ui/button/PressableScale';
import { useWorkingPress } from '@/ui/button/useWorkingPress';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface BidIconButtonProps {
  label: string;
  /** When it returns a promise, the button shows a spinner until that settles. */
  pressed: () => unknown;
  disabled?: boolean;
  selected?: boolean;
  /** On a card it needs another background. */
  raised?: boolean;
  children: ReactNode;
}

/** An icon beside the large buttons of a bid. */
export function BidIconButton({
  label,
  pressed,
  disabled = false,
  selected,
  raised = false,
  children,
}: BidIconButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { working, press } = useWorkingPress(pressed);
  return (
    <PressableScale
      accessibilityLabel={label}
      aria-pressed={selected}
      aria-busy={working}
      disabled={disabled || working}
      handlePress={press}
      style={[
        styles.square,
        raised ? baseStyles.bgUI9 : baseStyles.bgUI7,
        disabled && styles.dimmed,
      ]}
    >
      {working ? <ActivityIndicator size="small" color={colors.primary} /> : children}
    </PressableScale>
  );
}

type ButtonOfBid = Pick<BidIconButtonProps, 'pressed' | 'raised'> & { bid: OrderBid };

export function ShortlistButton({ bid, ...rest }: ButtonOfBid) {
  const { colors } = useThemeStyles();
  const { shortlisted = false, status } = bid;
  return (
    <BidIconButton
      // Rows are reused for other bids, which must not show this one's spinner.
      key={bid.id}
      label="Shortlist"
      selected={shortlisted}
      disabled={status === 'CANCELED'}
      {...rest}
    >
      <Bookmark
        size={20}
        color={shortlisted ? colors.primary : colors.ui1}
        fill={shortlisted ? colors.primary : 'none'}
      />
    </BidIconButton>
  );
}

/** Opens the chat about the bid; its badge counts what was not read there. */
export function BidChatButton({ bid, ...rest }: ButtonOfBid) {
  const { baseStyles, colors } = useThemeStyles();
  const unread = bid.chat_info?.unread_messages ?? 0;
  return (
    <BidIconButton
      label={unread > 0 ? `Chat, ${unread} unread` : 'Chat'}
      disabled={!hasBidChat(bid)}
      {...rest}
    >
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
    </BidIconButton>
  );
}

const styles = StyleSheet.create({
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
