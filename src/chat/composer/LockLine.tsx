import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { RoundIcon } from './RoundIcon';

/** Stands in the place of the composer once the chat is closed. */
export function LockLine() {
  const { baseStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.line, baseStyles.bgUI7, { paddingBottom: 12 + bottom }]}>
      <RoundIcon>
        <Lock size={20} strokeWidth={1.5} color={colors.ui1} />
      </RoundIcon>
      <AppText size={12} tone="second" style={styles.text}>
        {translate('CHAT_GENERAL.CHATS_GET_LOCK')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingTop: 12 },
  text: { flex: 1 },
});
