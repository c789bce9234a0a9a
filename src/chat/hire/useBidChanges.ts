import type { ChatFrame } from '@/core/chats/ChatSocketService';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useSubscription } from '@/core/live/useSubscription';
import type { ChatMessage } from '@/core/records/chat';

/** Calls `read` when the chat is reopened or gets a system message, which may be about the bid. */
export function useBidChanges(chat: LiveChat, read: () => void) {
  useSubscription<ChatFrame | ChatMessage[]>(
    (listener) => chat.frames.subscribe(listener),
    (frame) => {
      if (!Array.isArray(frame) && (frame.unlock || frame.user?.role === 'System')) read();
    },
  );
}
