import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChatMenuButton } from '../members/ChatMenuButton';

interface ChatHeader {
  /** The chat's record is there. */
  isKnown: boolean;
  /** The customer's rating of the chat. */
  icon: ReactNode;
  more: () => void;
}

/** The right end of the screen's header. */
export function useChatHeader({ isKnown, icon, more }: ChatHeader) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!isKnown) return;
    navigation.setOptions({
      headerRight: () => (
        <View style={styles.row}>
          {icon}
          <ChatMenuButton handleChatMembers={more} />
        </View>
      ),
    });
  }, [navigation, isKnown, icon, more]);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginEnd: 12 },
});
