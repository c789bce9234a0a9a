import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

/** Opens the chat's menu. */
export function ChatMenuButton({ handleChatMembers }: { handleChatMembers: () => void }) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel="More"
      hitSlop={10}
      handlePress={handleChatMembers}
      style={styles.button}
    >
      <EllipsisVertical size={18} strokeWidth={2} color={colors.ui1} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
