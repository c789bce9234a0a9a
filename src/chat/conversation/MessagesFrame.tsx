import type { ReactNode } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { useChat } from '@/core/chats/useChat';
import { whyNotLoaded } from '@/core/failures/whyNotLoaded';
import { NotLoaded } from '@/ui/NotLoaded';
import { EmptyChat } from './EmptyChat';

/** Whether the message was written on this phone and is not confirmed by the server yet. */
export const isSentHere = ({ is_pending }: ShownMessage) => is_pending === true;

/** About as many letters as fit on one line. */
const SHORT = 36;

/** Whose message it is, and whether it is a short one. */
export const kindOfMessage = ({ user, text }: ShownMessage) =>
  `${user?._id} ${text.length <= SHORT ? 'short' : 'long'}`;

interface MessagesFrameProps {
  chat: LiveChat;
  /** Draws the messages, oldest first. */
  children: (messages: readonly ShownMessage[]) => ReactNode;
}

/** Draws the messages of a chat or, if there are none, why: still loading, failed, or empty. */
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
