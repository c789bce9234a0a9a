import type { RefObject } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { Conversation, type ConversationHandle } from '../conversation/Conversation';
import { EarlierLoader } from '../conversation/EarlierLoader';
import { MessagesFrame } from '../conversation/MessagesFrame';
import { OlderMessageRow } from './OlderMessageRow';
import { TypingDots } from './TypingDots';

interface OlderMessagesProps {
  chat: LiveChat;
  list: RefObject<ConversationHandle | null>;
}

export function OlderMessages({ chat, list }: OlderMessagesProps) {
  const hasEarlier = useChat(chat, (state) => state.loadEarlier);
  return (
    <MessagesFrame chat={chat}>
      {(messages, key) => (
        <Conversation
          key={key}
          ref={list}
          messages={messages}
          idOf={({ _id }) => String(_id)}
          renderMessage={(message, older, newer) => (
            <OlderMessageRow
              chat={chat}
              message={message}
              newer={newer}
              isFirst={!older && !hasEarlier}
            />
          )}
          onEarlier={() => void chat.loadEarlier()}
          header={hasEarlier ? <EarlierLoader /> : undefined}
          footer={<TypingDots chat={chat} />}
          keepsTaps={false}
        />
      )}
    </MessagesFrame>
  );
}
