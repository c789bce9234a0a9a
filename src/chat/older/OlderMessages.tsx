import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { Conversation } from '../conversation/Conversation';
import { EarlierLoader } from '../conversation/EarlierLoader';
import { isSentHere, kindOfMessage, MessagesFrame } from '../conversation/MessagesFrame';
import { OlderMessageRow } from './OlderMessageRow';
import { TypingDots } from './TypingDots';

const EARLIER_DELAY_MS = 1000;

export function OlderMessages({ chat }: { chat: LiveChat }) {
  const loadEarlier = () => void chat.loadEarlier(EARLIER_DELAY_MS);
  const hasEarlier = useChat(chat, (state) => state.loadEarlier);
  return (
    <MessagesFrame chat={chat}>
      {(messages) => (
        <Conversation
          messages={messages}
          idOf={({ _id }) => String(_id)}
          kindOf={kindOfMessage}
          renderMessage={(message, older, newer) => (
            <OlderMessageRow
              chat={chat}
              message={message}
              newer={newer}
              isFirst={!older && !hasEarlier}
            />
          )}
          leads={isSentHere}
          onEarlier={loadEarlier}
          header={<EarlierLoader chat={chat} load={loadEarlier} />}
          footer={<TypingDots chat={chat} />}
          keepsTaps={false}
        />
      )}
    </MessagesFrame>
  );
}
