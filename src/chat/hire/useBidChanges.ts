import type { ChatFrame } from '@/core/chats/ChatSocketService';
import type { LiveChat } from '@/core/chats/LiveChat';
import { useSubscription } from '@/core/live/useSubscription';
import type { ChatMessage } from '@/core/records/chat';
import type { useBidHire } from './useBidHire';

/** Keeps the offer to hire in step with what the chat tells: whether it is open, and of the bid. */
export function useBidChanges(
  chat: LiveChat,
  { lock, unlock, read }: Pick<ReturnType<typeof useBidHire>, 'lock' | 'unlock' | 'read'>,
) {
  const take = (frame: ChatFrame | ChatMessage[]) => {
    if (Array.isArray(frame)) return;
    if (frame.lock) lock();
    else if (frame.unlock) unlock();
    else if (frame.user?.role === 'System') read();
  };
  useSubscription<ChatFrame | ChatMessage[]>((listener) => chat.frames.subscribe(listener), take);
}
