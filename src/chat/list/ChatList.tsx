import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { UserRole } from '@/core/records/user';
import type { TextKey } from '@/core/texts';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { useThemeStyles } from '@/ui/theme';
import { ChatCard } from './ChatCard';
import { useChatRows } from './useChatRows';

/** How to start a chat, for an empty list. */
const HINTS: Record<UserRole, TextKey> = {
  customer: 'EMPTY_CHATS.CUSTOMER',
  writer: 'EMPTY_CHATS.WRITER',
  applicant: 'EMPTY_CHATS.APPLICANT',
};

/** The active chats, or the closed ones. */
export function ChatList({ chat_filter = true }: { chat_filter?: boolean }) {
  const { role } = useUser();
  const chats = useChatRows(chat_filter);
  return (
    <PagedList
      list={chats}
      failed="The chats could not be loaded"
      renderItem={({ item: chat }) => <ChatCard chat={chat} order_id={chat.order_id} />}
      ItemSeparatorComponent={RowLine}
      ListEmptyComponent={
        <EmptyList
          type="chats"
          text1="CHAT_BODY.CHAT_BOX_EMPTY"
          text2={chat_filter ? HINTS[role ?? 'customer'] : 'EMPTY_CHATS.CLOSED'}
        />
      }
    />
  );
}

export function RowLine() {
  const { baseStyles } = useThemeStyles();
  return <View style={[styles.line, baseStyles.bgUI6]} />;
}

const styles = StyleSheet.create({
  // Overlaps the row above: the list ignores so small a height, so the next row would cover it.
  line: { height: StyleSheet.hairlineWidth, marginTop: -StyleSheet.hairlineWidth },
});
