import { StyleSheet, View } from 'react-native';
import type { ChatListItem } from '@/core/records/chat';
import { Avatar } from '@/ui/avatar/Avatar';
import { useThemeStyles } from '@/ui/theme';
import { DefaultChatAvatar } from './DefaultChatAvatar';

const SIZE = 28;
const FACES = 5;
const MOST_COUNTED = 9;

/** Who a row's chat is with; a row that stands for several chats shows all of them. */
export function ChatAvatars({ chat }: { chat: ChatListItem }) {
  const { colors } = useThemeStyles();
  const { avatar: members, last_message_user: author, bids } = chat;
  const member = members?.[0];

  if (member && members?.length === 1) {
    return (
      <Avatar
        updateSrc
        size={SIZE}
        source={author?.avatar || member.avatar}
        name={author?.nickname || member.nickname}
      />
    );
  }
  if (members?.length === 0) return <DefaultChatAvatar />;
  if (!bids) return null;
  const rim = [styles.rim, { borderColor: colors.ui8 }];
  return (
    <View style={styles.row}>
      {bids.slice(0, FACES).map(({ chat_id, avatar: [person] = [] }, place) => (
        <View key={chat_id} style={[rim, place > 0 && styles.overlapping]}>
          <Avatar updateSrc size={SIZE} source={person?.avatar} name={person?.nickname} />
        </View>
      ))}
      {bids.length > FACES && (
        <View style={[rim, styles.overlapping]}>
          <Avatar key={bids.length} size={SIZE} name={`+${Math.min(bids.length, MOST_COUNTED)}`} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves the borders out of the height, so that all rows are equally high.
  row: { flexDirection: 'row', margin: -2 },
  rim: { borderWidth: 2, borderRadius: SIZE },
  overlapping: { marginStart: -12 },
});
