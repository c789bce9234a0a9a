import Lock from 'lucide-react-native/icons/lock';
import type { ReactNode } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { sendEvent } from '@/core/tracking/sendEvent';
import { showAlert } from '@/platform/alert';
import { useThemeStyles } from '@/ui/theme';
import { useChatAttachments } from '../attachments/useChatAttachments';
import { AttachButton } from '../composer/AttachButton';
import { ChatCustomFooterNew } from '../composer/ChatCustomFooterNew';
import { ChatReplyBarNew } from '../composer/ChatReplyBarNew';
import { Composer } from '../composer/Composer';
import { LockLine } from '../composer/LockLine';
import { RoundIcon } from '../composer/RoundIcon';
import { SendButton } from '../composer/SendButton';

const MOST_FILES = 10;

interface ChatComposerNewProps {
  chat: LiveChat;
  orderId?: number;
  sent: () => void;
}

/** Where the next message is made: its text, its files and the message that it answers. */
export function ChatComposerNew({ chat, orderId, sent }: ChatComposerNewProps) {
  const { colors } = useThemeStyles();
  const isReady = useChat(chat, (state) => state.isReady);
  const crmChat = useChat(chat, (state) => state.crmChat);
  const text = useChat(chat, (state) => state.txt);
  const files = useChat(chat, (state) => state.files);
  const replyMessage = useChat(chat, (state) => state.replyMessage);
  const attachments = useChatAttachments({
    chatId: chat.id,
    orderId,
    crmChat,
    files,
    dispatch: (action) => chat.dispatch(action),
  });

  const clearReply = () => {
    chat.dispatch({ type: 'SET_REPLY_MESSAGE', payload: undefined });
    sendEvent('chat_reply_clear');
  };

  const send = () => {
    if (files.length > MOST_FILES) {
      return showAlert('Warning', `Attach total of max. ${MOST_FILES} files`);
    }
    if (replyMessage) sendEvent('chat_reply_send');
    chat.send();
    sendEvent('chat_reply_clear');
    sent();
  };

  if (!isReady) return null;
  if (crmChat?.status === 'CLOSED') {
    return (
      <LockLine
        icon={
          <RoundIcon>
            <Lock size={20} strokeWidth={1.5} color={colors.ui1} />
          </RoundIcon>
        }
      />
    );
  }

  const canAttach = crmChat?.files_config?.can_upload_file && Boolean(crmChat.order_id ?? orderId);
  const isEmpty = text.trim() === '' && files.length === 0;
  let above: ReactNode = null;
  if (files.length > 0) {
    above = (
      <ChatCustomFooterNew
        files={files}
        deleteFileById={attachments.remove}
        sendAgain={attachments.sendAgain}
      />
    );
  } else if (replyMessage) {
    above = <ChatReplyBarNew replyMessage={replyMessage} clearReply={clearReply} />;
  }

  return (
    <>
      {above}
      <Composer
        text={text}
        changed={(changed) => chat.write(changed)}
        start={canAttach && <AttachButton pressed={attachments.attach} />}
        end={<SendButton disabled={isEmpty || !attachments.areSent} pressed={send} />}
      />
      {attachments.sheet}
    </>
  );
}
