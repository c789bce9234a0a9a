import { StyleSheet, View } from 'react-native';
import { isPureEmojiString } from '@/core/chats/isPureEmojiString';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { handleError } from '@/core/failures/errorHandler';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { copyText } from '@/platform/device/clipboard';
import { Pressable } from '@/ui/button/Pressable';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { useThemeStyles } from '@/ui/theme';
import { ChatFiles } from '../attachments/ChatFiles';
import { LinkedText } from '../conversation/LinkedText';
import { BubbleHeader } from './BubbleHeader';
import { HiddenNote } from './HiddenNote';
import { QuotedBlock } from './QuotedBlock';
import { isAnswerable, isSameId, useRowActions } from './rowActions';
import { UnsentActions } from './UnsentActions';

const offerCopy = (text: string) =>
  actionSheet(
    ['Copy Text', translate('CANCEL')],
    (index) => {
      if (index === 0) copyText(text).catch(handleError);
    },
    1,
  );

/** What a message says, under its author. */
export function MessageBody({ message }: { message: ShownMessage }) {
  const { baseStyles } = useThemeStyles();
  const { userId, canReply, messageReply } = useRowActions();
  const { text, user, system, files = [], hidden, removed, replyMessage } = message;

  const isOwn = isSameId(user?._id, userId);
  const isRemoved = removed?.by_admin === true;
  const hasFailed = message.is_pending && message.showError;
  // A message that a moderator has hidden is shown only to its author.
  const isWithheld = hidden === true && !isOwn;
  // Files without a text are sent with a blank.
  const said = (isWithheld && !isRemoved) || text.trim() === '' ? '' : text;

  // Screen readers can neither swipe nor press long.
  const actions = [{ name: 'copy', label: 'Copy Text' }];
  if (canReply && isAnswerable(message)) actions.unshift({ name: 'reply', label: 'Reply' });

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onLongPress={() => said && offerCopy(said)}
      style={[styles.bubble, message.isHighlighted && baseStyles.bgUI7]}
    >
      {!system && <BubbleHeader message={message} isOwn={isOwn} />}
      {replyMessage && !isWithheld && <QuotedBlock quoted={replyMessage} />}
      {said.trim() !== '' && (
        <LinkedText
          text={said}
          tone={hasFailed || hidden || isRemoved ? 'second' : 'main'}
          style={isPureEmojiString(said) && styles.emoji}
          accessibilityActions={actions}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            actionName === 'reply' ? messageReply(message) : offerCopy(said)
          }
        />
      )}
      {(hidden || isRemoved) && <HiddenNote />}
      {files.length > 0 && !isWithheld && (
        <View style={styles.files}>
          <ChatFiles files={files} />
        </View>
      )}
      {hasFailed && <UnsentActions key={message._id} message={message} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { flex: 1, minWidth: 0, margin: -4, padding: 4, borderRadius: 8, cursor: 'auto' },
  emoji: { fontSize: 28, lineHeight: isIOS ? 30 : 34 },
  files: { marginTop: 6 },
});
