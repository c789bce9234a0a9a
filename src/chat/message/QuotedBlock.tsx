import { StyleSheet, View } from 'react-native';
import type { ShownQuote } from '@/core/chats/ShownMessage';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { isSameId, useRowActions } from './rowActions';

/** The message that another one answers; a press leads there. */
export function QuotedBlock({ quoted }: { quoted: ShownQuote }) {
  const { baseStyles, colors } = useThemeStyles();
  const { userId, scrollToReply } = useRowActions();
  const isOwn = isSameId(quoted.user?._id, userId);
  const isWithheld = quoted.hidden && !isOwn;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Shows the message"
      onPress={() => scrollToReply(quoted)}
      style={[styles.block, baseStyles.bgUI8, { borderColor: colors.primary }]}
    >
      <View style={styles.texts}>
        <AppText size={12} weight="semibold" lines={1}>
          {isOwn ? 'You' : quoted.user?.name}
        </AppText>
        <AppText size={12} tone="second" lines={1}>
          {isWithheld ? translate('CHAT_GENERAL.THIS_MESSAGE_HIDDEN') : quoted.text}
        </AppText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: {
    marginVertical: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderLeftWidth: 2,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
  },
  texts: { minWidth: 0 },
});
