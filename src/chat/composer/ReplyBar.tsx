import Reply from 'lucide-react-native/icons/reply';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { isSameId } from '../message/rowActions';

interface ReplyBarProps {
  replyMessage: ShownMessage;
  clearReply: () => void;
}

/** Shows above the composer which message the next one answers. */
export function ReplyBar({ replyMessage, clearReply }: ReplyBarProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { id } = useUser();
  if (id === undefined) return null;
  const { user, files, hidden } = replyMessage;
  const isOwn = isSameId(user?._id, id);
  const text = hidden && !isOwn ? translate('CHAT_GENERAL.THIS_MESSAGE_HIDDEN') : replyMessage.text;
  return (
    <View style={[styles.bar, baseStyles.bgUI7]}>
      <Reply size={16} strokeWidth={2} color={colors.primary} />
      <View style={[styles.quote, { borderColor: colors.primary }]}>
        <AppText size={12} tone="primary" lines={1}>
          {`Reply to ${isOwn ? 'You' : user?.name}: `}
        </AppText>
        <AppText size={12} lines={1}>
          {text.trim() || !files ? text : 'File(s) attached to order.'}
        </AppText>
      </View>
      <PressableScale accessibilityLabel="Do not reply" hitSlop={12} handlePress={clearReply}>
        <X size={20} strokeWidth={2} color={colors.ui1} />
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 66, paddingHorizontal: 16 },
  quote: { flex: 1, minWidth: 0, paddingLeft: 10, borderLeftWidth: 2 },
});
