import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { Chats } from '@/core/chats';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { useUser } from '@/core/contexts/user';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import type { ChatFeedback, CrmChat } from '@/core/records/chat';
import { makeChange } from '@/core/saving/makeChange';
import { refreshWhenShown } from '@/core/saving/readUntilShown';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { ChatFeedbackIcon } from './ChatFeedbackIcon';
import { FeedbackSteps } from './FeedbackSteps';

const HEIGHT = 250;
const THANKS_MS = 3000;

const save = ({ id }: CrmChat, feedback: ChatFeedback) =>
  makeChange({
    send: () => Chats.setChatRate(id, feedback),
    read: () => Chats.getChat(id),
    // The record contains only the rate, so it cannot show whether the reasons were saved.
    isDone: ({ user_rate_info }) => !feedback.reasons && user_rate_info?.rate === feedback.rate,
    needsNoReread: true,
  });

/** Lets a customer say how the chat with the writer is going. */
export function useChatRating(chat: LiveChat) {
  const crmChat = useChat(chat, (state) => state.crmChat);
  const { isCustomer } = useUser();
  const sheet = useRef<SheetHandle>(null);
  const info = crmChat?.user_rate_info;
  /** The rate on its way; the sheet may have been closed and opened again meanwhile. */
  const [sending, setSending] = useState<number>();

  /** The sheet stays, with all that was typed, until the server has it. */
  const sendFeedback = async ({ rate, ...words }: Partial<ChatFeedback>) => {
    if (crmChat && rate && (rate !== info?.rate || words.reasons)) {
      setSending(rate);
      try {
        await save(crmChat, { rate, ...words }).finally(() => setSending(undefined));
      } catch (failure) {
        return handleError(failure);
      }
      // The chat may have been closed meanwhile.
      const { crmChat: known = crmChat } = chat.state.value;
      const payload = { ...known, user_rate_info: { ...known.user_rate_info, rate } };
      chat.dispatch({ type: 'SET_CRM_CHAT', payload });
      if (words.reasons) {
        showFlash('Thank you! Everything was successfully saved', 'success', THANKS_MS);
      }
      const isRecorded = (now: CrmChat) => now.user_rate_info?.rate === rate;
      void refreshWhenShown(() => Chats.getChat(crmChat.id), isRecorded).then(() =>
        chat.readRecord(),
      );
    }
    sheet.current?.dismiss();
  };

  const showChatFeedback = () => {
    Keyboard.dismiss();
    sheet.current?.present();
  };

  return {
    /** For the header of a chat that can be rated. */
    icon: isCustomer && info?.can_update_rate && (
      <ChatFeedbackIcon crmChat={crmChat} showChatFeedback={showChatFeedback} />
    ),
    sheet: (
      <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT} onClose={Keyboard.dismiss}>
        <FeedbackSteps
          crmChat={crmChat}
          sending={sending}
          modalHeight={(height) => sheet.current?.snapToPosition(height)}
          sendFeedback={sendFeedback}
        />
      </AppBottomSheet>
    ),
  };
}
