import { StyleSheet, View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { Avatar } from '@/ui/avatar/Avatar';
import { useHaptic } from '@/ui/motion/useHaptic';
import { DayLine } from '../conversation/DayLine';
import { isSameDay } from '../conversation/messageDates';
import { MessageBody } from './MessageBody';
import { isAnswerable, isSameId, useRowActions } from './rowActions';
import { SwipeToReply } from './SwipeToReply';
import { SystemIcon } from './SystemIcon';
import { UnreadLine } from './UnreadLine';

const PICTURE = 28;

interface ChatMessageRowProps {
  message: ShownMessage;
  older?: ShownMessage;
  newer?: ShownMessage;
}

/**
 * One message with its author. The next day's date stands below the last message of a day: above
 * the first one of the next day it would move the reader when earlier messages load.
 */
export function ChatMessageRow({ message, older, newer }: ChatMessageRowProps) {
  const { firstUnreadId, hasEarlier, canReply, messageReply } = useRowActions();
  const select = useHaptic('selection');
  const { user, system } = message;

  const row = (
    <>
      {isSameId(message.id, firstUnreadId) && <UnreadLine />}
      <View style={[styles.line, system && styles.systemLine]}>
        {system ? (
          <SystemIcon text={message.text} />
        ) : (
          <Avatar source={user?.avatar} name={user?.name} size={PICTURE} updateSrc />
        )}
        <MessageBody message={message} />
      </View>
    </>
  );

  return (
    <View style={!newer && styles.newest}>
      {!older && !hasEarlier && <DayLine date={message.createdAt} />}
      {canReply && !system ? (
        <SwipeToReply
          onSelectMessage={() => {
            if (!isAnswerable(message)) return;
            select();
            messageReply(message);
          }}
        >
          {row}
        </SwipeToReply>
      ) : (
        row
      )}
      {newer && !isSameDay(message.createdAt, newer.createdAt) && (
        <DayLine date={newer.createdAt} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  systemLine: { alignItems: 'center' },
  newest: { marginBottom: 12 },
});
