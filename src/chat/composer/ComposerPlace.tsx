import type { ReactNode } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useChat } from '@/core/chats/useChat';
import { LockLine } from './LockLine';

interface ComposerPlaceProps {
  chat: LiveChat;
  /** The composer. */
  children: ReactNode;
}

/** Shows the composer once the messages have loaded, or a note if the chat is closed. */
export function ComposerPlace({ chat, children }: ComposerPlaceProps) {
  const isReady = useChat(chat, (state) => state.isReady);
  const isClosed = useChat(chat, (state) => state.crmChat?.status === 'CLOSED');
  if (!isReady) return null;
  return isClosed ? <LockLine /> : children;
}
