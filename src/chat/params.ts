import type { ApplicationStepParams } from '@/auth/application/params';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { ChatInfo, ChatListItem } from '@/core/records/chat';
import type { Order } from '@/core/records/order';

interface ChatParams {
  /** An application has no chat before its interview. */
  chat: ChatInfo & { chat_id: number | null };
  /** A chat about a bid or an invitation brings these along. */
  order_id?: number;
  bid?: OrderBid;
  wr?: PublicProfile;
  order?: Pick<Order, 'id'>;
}

declare module '@/core/navigation' {
  interface Routes {
    Chats: undefined;
    ChatsScreen: undefined;
    ChatsBiddingScreen: { chat: ChatListItem };
    Chat: ChatParams & ApplicationStepParams;
  }
}
