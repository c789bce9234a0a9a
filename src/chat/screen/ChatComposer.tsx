import Plus from 'lucide-react-native/icons/plus';
import type { ReactNode } from 'react';
import { answeredIn } from '@/core/chats/ChatState';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { sendEvent } from '@/core/tracking/sendEvent';
import { mayAttach } from '@/files/mayAttach';
import { useThemeStyles } from '@/ui/theme';
import { useChatAttachments } from '../attachments/useChatAttachments';
import { AttachButton } from '../composer/AttachButton';
import { AttachedFiles } from '../composer/AttachedFiles';
import { Composer } from '../composer/Composer';
import { ReplyBar } from '../composer/ReplyBar';
import { RoundIcon } from '../composer/RoundIcon';
import { SendButton } from '../composer/SendButton';

interface ChatComposerProps {
  chat: LiveChat;
  orderId?: number;
}

/** The next message: its text, its files and the message that it answers. */
export function ChatComposer({ chat, orderId }: ChatComposerProps) {
  const { colors } = useThemeStyles();
  const crmChat = useChat(chat, (state) => state.crmChat);
  const text = useChat(chat, (state) => state.txt);
  const files = useChat(chat, (state) => state.files);
  const replyMessage = useChat(chat, answeredIn);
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
    if (!mayAttach(files)) return;
    if (replyMessage) sendEvent('chat_reply_send');
    chat.send();
    sendEvent('chat_reply_clear');
  };

  const canAttach = crmChat?.files_config?.can_upload_file && Boolean(crmChat.order_id ?? orderId);
  const isEmpty = text.trim() === '' && files.length === 0;
  let above: ReactNode = null;
  if (files.length > 0) {
    above = <AttachedFiles files={files} deleteFileById={attachments.remove} />;
  } else if (replyMessage) {
    above = <ReplyBar replyMessage={replyMessage} clearReply={clearReply} />;
  }

  return (
    <>
      {above}
      <Composer
        text={text}
        changed={(changed) => chat.write(changed)}
        start={
          canAttach && (
            <AttachButton pressed={attachments.attach}>
              <RoundIcon>
                <Plus size={24} strokeWidth={1.5} color={colors.ui1} />
              </RoundIcon>
            </AttachButton>
          )
        }
        end={<SendButton disabled={isEmpty || !attachments.areSent} pressed={send} />}
      />
      {attachments.sheet}
    </>
  );
}
