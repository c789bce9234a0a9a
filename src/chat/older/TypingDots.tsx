import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { useThemeStyles } from '@/ui/theme';

const CYCLE_MS = 1200;
const BLINK = { '0%': { opacity: 0.25 }, '30%': { opacity: 1 }, '60%': { opacity: 0.25 } };

/** Three dots below the newest message while somebody else is writing. */
export function TypingDots({ chat }: { chat: LiveChat }) {
  const { baseStyles } = useThemeStyles();
  const isTyping = useChat(chat, (state) => state.isTyping);
  const nickname = useChat(chat, (state) => state.isTypingNickname);
  if (!isTyping) return null;
  return (
    <View accessible role="status" aria-label={`${nickname} is typing`} style={styles.line}>
      <View style={[styles.bubble, baseStyles.bgUI7]}>
        {[0, 1, 2].map((place) => (
          <Animated.View
            key={place}
            style={[
              styles.dot,
              baseStyles.bgUI3,
              {
                animationName: BLINK,
                animationDuration: CYCLE_MS,
                animationDelay: (place * CYCLE_MS) / 6,
                animationIterationCount: 'infinite',
              },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', paddingStart: 58, paddingBottom: 10 },
  bubble: {
    flexDirection: 'row',
    gap: 5,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 14,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
