import { StyleSheet, View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { AppText } from '@/ui/text/AppText';
import { messageTime } from '../conversation/messageDates';
import { MessageTicks } from './MessageTicks';

interface BubbleHeaderProps {
  message: ShownMessage;
  isOwn: boolean;
}

/** Who wrote the message and when, and whether it was sent and read. */
export function BubbleHeader({ message, isOwn }: BubbleHeaderProps) {
  const { user, files, createdAt } = message;
  return (
    <View style={styles.line}>
      <AppText weight="semibold" lines={1} style={styles.name}>
        {isOwn ? 'You' : user?.name}
      </AppText>
      <View style={styles.facts}>
        {Boolean(files?.length) && (
          <AppText size={12} tone="second" lines={2} style={styles.shrinks}>
            File(s) attached to order.
          </AppText>
        )}
        {createdAt && (
          <AppText size={12} tone="second" style={styles.time}>
            {messageTime(createdAt)}
          </AppText>
        )}
        {isOwn && <MessageTicks message={message} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow screen the rest goes below the name.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  name: { flexGrow: 1, flexShrink: 1 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1, marginStart: 'auto' },
  time: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
});
