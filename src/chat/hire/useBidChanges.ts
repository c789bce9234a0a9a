import type { ChatFrame } from '@/core/chats/ChatSocketService';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useSubscription } from '@/core/live/useSubscription';
import type { ChatMessage } from '@/core/records/chat';

/** Reads the bid again when the chat is reopened, or tells that something about it has changed. */
export function useBidChanges(chat: LiveChat, read: () => void) {
  useSubscription<ChatFrame | ChatMessage[]>(
    (listener) => chat.frames.subscribe(listener),
    (frame) => {
      if (!Array.isArray(frame) && (frame.unlock || frame.user?.role === 'System')) read();
    },
  );
}
