import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { RefObject } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { useUser } from '@/core/contexts/user';
import { sendEvent } from '@/core/tracking/sendEvent';
import { NotLoaded } from '@/ui/NotLoaded';
import { Conversation, type ConversationHandle } from '../conversation/Conversation';
import { EarlierLoader } from '../conversation/EarlierLoader';
import { TypingLine } from '../conversation/TypingLine';
import { ChatMessageRowNew } from '../message/ChatMessageRowNew';
import { type RowActions, RowActionsContext } from '../message/rowActions';
import { ChatEmptyNew } from './ChatEmptyNew';
import { useQuoteJump } from './useQuoteJump';

interface ChatMessagesNewProps {
  chat: LiveChat;
  list: RefObject<ConversationHandle | null>;
}

/** The messages of an open chat, or what stands there without any. */
export function ChatMessagesNew({ chat, list }: ChatMessagesNewProps) {
  const { id: userId } = useUser();
  const canReply = useFeatureIsOn('app_chat_reply');
  const isReady = useChat(chat, (state) => state.isReady);
  const hasFailed = useChat(chat, (state) => state.hasFailed);
  const crmChat = useChat(chat, (state) => state.crmChat);
  const messages = useChat(chat, (state) => state.messages);
  const chatKey = useChat(chat, (state) => state.chatKey);
  const hasEarlier = useChat(chat, (state) => state.loadEarlier);
  const firstUnreadId = useChat(chat, (state) => state.firstUnreadMessage?.id);
  const scrollToReply = useQuoteJump(chat, list);

  if (!isReady && hasFailed) {
    return <NotLoaded title="The messages could not be loaded" retry={() => chat.loadNewest()} />;
  }
  if (!isReady || messages.length === 0) return <ChatEmptyNew isReady={isReady} crmChat={crmChat} />;

  const rowActions: RowActions = {
    userId,
    firstUnreadId,
    hasEarlier,
    canReply,
    messageReply(message) {
      chat.dispatch({ type: 'SET_REPLY_MESSAGE', payload: message });
      sendEvent('chat_reply_swipe');
    },
    scrollToReply,
    messageResend: (message, action) =>
      action === 'resend' ? chat.resend(message) : chat.remove(message),
  };

  return (
    <RowActionsContext value={rowActions}>
      <Conversation
        key={chatKey}
        ref={list}
        messages={messages.toReversed()}
        idOf={({ _id }) => String(_id)}
        renderMessage={(message, older, newer) => (
          <ChatMessageRowNew message={message} older={older} newer={newer} />
        )}
        onEarlier={() => void chat.loadEarlier()}
        header={hasEarlier ? <EarlierLoader /> : undefined}
        footer={<TypingLine chat={chat} />}
      />
    </RowActionsContext>
  );
}
