import type { ReactNode } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { useChat } from '@/core/chats/useChat';
import { whyNotLoaded } from '@/core/failures/whyNotLoaded';
import { NotLoaded } from '@/ui/NotLoaded';
import { EmptyChat } from './EmptyChat';

/** The user has just written it. */
export const isSentHere = ({ is_pending }: ShownMessage) => is_pending === true;

/** So many letters fit on one line. */
const SHORT = 36;

/** Whose message it is, and whether it is a short one. */
export const kindOfMessage = ({ user, text }: ShownMessage) =>
  `${user?._id} ${text.length <= SHORT ? 'short' : 'long'}`;

interface MessagesFrameProps {
  chat: LiveChat;
  /** Draws the messages, oldest first. */
  children: (messages: readonly ShownMessage[]) => ReactNode;
}

/** The messages of a chat; until there are any, why there are none. */
export function MessagesFrame({ chat, children }: MessagesFrameProps) {
  const isReady = useChat(chat, (state) => state.isReady);
  const failure = useChat(chat, (state) => state.failure);
  const crmChat = useChat(chat, (state) => state.crmChat);
  const messages = useChat(chat, (state) => state.messages);

  if (isReady && messages.length > 0) return children(messages.toReversed());
  if (!isReady && failure) {
    return (
      <NotLoaded
        title="The messages could not be loaded"
        text={whyNotLoaded(failure)}
        retry={() => chat.readNewest()}
      />
    );
  }
  return <EmptyChat isReady={isReady} crmChat={crmChat} />;
}
