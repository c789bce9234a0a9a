import { useFeatureIsOn } from '@growthbook/growthbook-react';
import Paperclip from 'lucide-react-native/icons/paperclip';
import { useState } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { mayAttach } from '@/files/mayAttach';
import { useThemeStyles } from '@/ui/theme';
import { useChatAttachments } from '../attachments/useChatAttachments';
import { AttachButton } from '../composer/AttachButton';
import { AttachedFiles } from '../composer/AttachedFiles';
import { Composer } from '../composer/Composer';
import { SendButton } from '../composer/SendButton';

const EACH_FILE = 83;
const MOST = 270;
const HEIGHT = 66;

interface OlderComposerProps {
  chat: LiveChat;
  orderId?: number;
}

export function OlderComposer({ chat, orderId }: OlderComposerProps) {
  const { colors } = useThemeStyles();
  const crmChat = useChat(chat, (state) => state.crmChat);
  const text = useChat(chat, (state) => state.txt);
  const files = useChat(chat, (state) => state.files);
  const attachesAgain = useFeatureIsOn('files_chat');
  /** Files were sent since the chat was opened, so the order has some now. */
  const [hasSentFiles, setSentFiles] = useState(false);
  const attachments = useChatAttachments({
    chatId: chat.id,
    orderId,
    crmChat,
    files,
    dispatch: (action) => chat.dispatch(action),
    offersOrderFiles: attachesAgain && (crmChat?.order_file_exists === true || hasSentFiles),
    sheetHeight: '93%',
  });

  const send = () => {
    if (!mayAttach(files)) return;
    if (files.length > 0) setSentFiles(true);
    chat.send();
  };
  const isEmpty = text.trim() === '' && files.length === 0;

  return (
    <>
      {files.length > 0 && (
        <AttachedFiles
          files={files}
          maxHeight={files.length > 3 ? MOST : EACH_FILE * files.length}
          deleteFileById={attachments.remove}
        />
      )}
      <Composer
        text={text}
        changed={(changed) => chat.write(changed)}
        minHeight={HEIGHT}
        start={
          orderId && (
            <AttachButton pressed={attachments.attach}>
              <Paperclip size={20} color={colors.ui1} />
            </AttachButton>
          )
        }
        end={<SendButton disabled={isEmpty || !attachments.areSent} pressed={send} />}
      />
      {attachments.sheet}
    </>
  );
}
