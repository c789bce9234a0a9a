import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useRef } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { useUser } from '@/core/contexts/user';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Conversation, type ConversationHandle } from '../conversation/Conversation';
import { EarlierLoader } from '../conversation/EarlierLoader';
import { isSentHere, kindOfMessage, MessagesFrame } from '../conversation/MessagesFrame';
import { TypingLine } from '../conversation/TypingLine';
import { ChatMessageRow } from '../message/ChatMessageRow';
import { type RowActions, RowActionsContext } from '../message/rowActions';
import { useQuoteJump } from './useQuoteJump';

export function ChatMessages({ chat }: { chat: LiveChat }) {
  const list = useRef<ConversationHandle>(null);
  const { id: userId } = useUser();
  const canReply = useFeatureIsOn('app_chat_reply');
  const hasEarlier = useChat(chat, (state) => state.loadEarlier);
  const firstUnreadId = useChat(chat, (state) => state.firstUnreadMessage?.id);
  const scrollToReply = useQuoteJump(chat, list);
  const loadEarlier = () => void chat.loadEarlier();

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
      <MessagesFrame chat={chat}>
        {(messages) => (
          <Conversation
            ref={list}
            messages={messages}
            idOf={({ _id }) => String(_id)}
            kindOf={kindOfMessage}
            renderMessage={(message, older, newer) => (
              <ChatMessageRow message={message} older={older} newer={newer} />
            )}
            leads={isSentHere}
            onEarlier={loadEarlier}
            header={<EarlierLoader chat={chat} load={loadEarlier} />}
            footer={<TypingLine chat={chat} />}
          />
        )}
      </MessagesFrame>
    </RowActionsContext>
  );
}
