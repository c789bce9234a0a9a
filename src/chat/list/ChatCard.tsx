import { StyleSheet, View } from 'react-native';
import { Chats } from '@/core/chats';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { ChatListItem } from '@/core/records/chat';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { CountBadge } from '@/ui/filters/CountBadge';
import { OrderStatus } from '@/ui/OrderStatus';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { orderStatusOf } from '../orderStatusOf';
import { ChatAvatars } from './ChatAvatars';
import { draftText, lastMessage } from './lastMessage';
import { Ticks } from './Ticks';

const MOST_TOPIC_LETTERS = 10;

interface ListedChat extends ChatListItem {
  /** What the user has typed there and not sent. */
  draft?: { is_draft: true; draft_msg: string };
}

interface ChatCardProps {
  chat: ListedChat;
  order_id: number | null;
  /** In the list of chats about one order, a row shows the other person's name. */
  bidsList?: boolean;
}

/** A chat as one row, or all chats about the bids on an order. */
export function ChatCard({ chat, order_id, bidsList = false }: ChatCardProps) {
  const { baseStyles } = useThemeStyles();
  const { id, isWriter } = useUser();
  const { bids, draft, last_message_date: date, last_message_user: author } = chat;
  const status = orderStatusOf(chat, isWriter);
  const unread = bids ? unreadOf(bids) : chat.new_messages;
  const when = useTimeText(() => (date ? Chats.messageDate(date) : ''));

  const goTo = () => {
    const opened = { ...chat, order_id };
    if (bids) navigate('ChatsBiddingScreen', { chat: opened });
    else navigate('Chat', { chat: opened });
  };

  return (
    <Pressable
      accessibilityRole="button"
      onPress={goTo}
      style={({ pressed }) => [styles.card, pressed ? baseStyles.bgUI8 : baseStyles.bgUI7]}
    >
      <View style={[styles.line, !bidsList && styles.wrapping]}>
        {bidsList ? (
          <AppText weight="semibold" lines={1} style={styles.fill}>
            {chat.nickname?.map((name) => name || chat.chat_id).join(',')}
          </AppText>
        ) : (
          <>
            {status && <OrderStatus order={{ status }} />}
            {/* An interview belongs to no order. */}
            {order_id && <AppText weight="semibold">{`#${order_id}`}</AppText>}
            <AppText lines={1} weight={order_id ? 'regular' : 'semibold'} style={styles.topic}>
              {shortened(chat.topic ?? '', MOST_TOPIC_LETTERS)}
            </AppText>
          </>
        )}
        {when !== '' && (
          <AppText size={12} tone="second" style={styles.date}>
            {when}
          </AppText>
        )}
      </View>
      <View style={styles.line}>
        <ChatAvatars chat={chat} />
        {draft?.is_draft ? (
          <AppText style={styles.fill}>
            <AppText tone="danger">{translate('CHAT_BODY.DRAFT')}</AppText>
            {`: ${draftText(draft.draft_msg)}`}
          </AppText>
        ) : (
          <AppText tone={unread > 0 ? 'main' : 'second'} lines={1} style={styles.fill}>
            {lastMessage(chat)}
          </AppText>
        )}
        {unread > 0 && <CountBadge>{unread}</CountBadge>}
        {!bids && unread === 0 && author && author.id === id && (
          <Ticks isRead={chat.last_message_is_read} />
        )}
      </View>
    </Pressable>
  );
}

const unreadOf = (chats: ChatListItem[]) =>
  chats.reduce((sum, { new_messages }) => sum + new_messages, 0);

const styles = StyleSheet.create({
  card: { gap: 10, paddingVertical: 14, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // On a narrow screen the date goes to the next line.
  wrapping: { flexWrap: 'wrap', rowGap: 2 },
  topic: { flexGrow: 1, flexShrink: 1 },
  date: { marginStart: 'auto' },
  fill: { flex: 1, minWidth: 0 },
});
