import { StyleSheet, View } from 'react-native';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { AppText } from '@/ui/text/AppText';

/** Says below the newest message that somebody else is writing. */
export function TypingLine({ chat }: { chat: LiveChat }) {
  const nickname = useChat(chat, ({ isTyping, isTypingNickname }) =>
    isTyping ? isTypingNickname : undefined,
  );
  if (!nickname) return null;
  return (
    <View aria-live="polite" style={styles.line}>
      <AppText size={12} tone="second" lines={1}>
        {nickname} is typing...
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingHorizontal: 16, paddingBottom: 8 } });
