import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { TextLink } from '@/ui/button/TextLink';
import { useThemeStyles } from '@/ui/theme';

/** Above the oldest message while the server has earlier ones. They load by themselves, unless that failed. */
export function EarlierLoader({ chat, load }: { chat: LiveChat; load: () => void }) {
  const { colors } = useThemeStyles();
  const isLoading = useChat(chat, (state) => state.isLoadingEarlier);
  return (
    <View style={styles.place}>
      {isLoading ? (
        <ActivityIndicator
          size="small"
          color={colors.primary}
          accessibilityLabel="Loading earlier messages"
        />
      ) : (
        <TextLink text="Load earlier messages" press={load} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 48, alignItems: 'center', justifyContent: 'center' },
});
