import { StyleSheet, View } from 'react-native';
import type { LiveChat } from '@/core/chats/LiveChat';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { Avatar } from '@/ui/avatar/Avatar';
import { Pressable } from '@/ui/button/Pressable';
import { DayLine } from '../conversation/DayLine';
import { isSameDay } from '../conversation/messageDates';
import { isSameId } from '../message/rowActions';
import { MessageBubble } from './MessageBubble';
import { offerMessageActions } from './offerMessageActions';
import { SystemMessage } from './SystemMessage';

interface OlderMessageRowProps {
  chat: LiveChat;
  message: ShownMessage;
  newer?: ShownMessage;
  /** The very first message of the chat. */
  isFirst: boolean;
}

export function OlderMessageRow({ chat, message, newer, isFirst }: OlderMessageRowProps) {
  const { id } = useUser();
  const { user, system, text, createdAt } = message;
  const isOwn = isSameId(user?._id, id);
  return (
    <View style={!newer && styles.newest}>
      {isFirst && <DayLine date={createdAt} />}
      {system ? (
        <SystemMessage text={text} />
      ) : (
        <View style={styles.row}>
          {!isOwn && <Author user={user} />}
          <MessageBubble
            message={message}
            isOwn={isOwn}
            endsRun={!isSameId(newer?.user?._id, user?._id)}
            pressed={() => offerMessageActions(chat, message)}
          />
        </View>
      )}
      {newer && !isSameDay(createdAt, newer.createdAt) && <DayLine date={newer.createdAt} />}
    </View>
  );
}

/** The picture of somebody else; a writer's leads to the profile. */
function Author({ user }: Pick<ShownMessage, 'user'>) {
  const picture = <Avatar source={user?.avatar} name={user?.name} size={36} updateSrc />;
  if (user?.role !== 'Writer') return picture;
  const params = { id: Number(user._id), fromList: true } as const;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Profile of ${user.name}`}
      onPress={() => navigate('WriterChatScreen', params)}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  newest: { marginBottom: 8 },
});
