import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { TextLink } from '@/ui/button/TextLink';
import { useThemeStyles } from '@/ui/theme';

/**
 * Stands above the oldest message. Earlier ones load by themselves; if that fails, a button loads
 * them. It keeps its height when there are none: on phones, the messages below it would jump.
 */
export function EarlierLoader({ chat, load }: { chat: LiveChat; load: () => void }) {
  const { colors } = useThemeStyles();
  const hasEarlier = useChat(chat, (state) => state.loadEarlier);
  const isLoading = useChat(chat, (state) => state.isLoadingEarlier);
  return (
    <View style={styles.place}>
      {hasEarlier &&
        (isLoading ? (
          <ActivityIndicator
            size="small"
            color={colors.primary}
            accessibilityLabel="Loading earlier messages"
          />
        ) : (
          <TextLink text="Load earlier messages" press={load} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 48, alignItems: 'center', justifyContent: 'center' },
});
