import { StyleSheet, View } from 'react-native';
import { ListNoItems } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { useThemeStyles } from '@/ui/theme';
import { ChatCard } from './ChatCard';
import { useChatRows } from './useChatRows';

/** The active chats, or the closed ones. */
export function ChatsListComponent({ chat_filter = true }: { chat_filter?: boolean }) {
  const chats = useChatRows(chat_filter);
  return (
    <PagedList
      list={chats}
      failed="The chats could not be loaded"
      renderItem={({ item: chat }) => <ChatCard chat={chat} order_id={chat.order_id} />}
      ItemSeparatorComponent={RowLine}
      ListEmptyComponent={<ListNoItems type="chats" text1="CHAT_BODY.CHAT_BOX_EMPTY" />}
    />
  );
}

export function RowLine() {
  const { baseStyles } = useThemeStyles();
  return <View style={[styles.line, baseStyles.bgUI6]} />;
}

const styles = StyleSheet.create({ line: { height: StyleSheet.hairlineWidth } });
