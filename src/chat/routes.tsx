import type { ApplicationStepParams } from '@/auth/application/routes';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { ChatInfo, ChatListItem } from '@/core/records/chat';
import type { Order } from '@/core/records/order';
import { defineRoutes } from '@/ui/navigation/routes';
import { ChatOfFlag } from './ChatOfFlag';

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

const chatsTitle = () => ({ title: 'Chats' });

export const chatsTabRoutes = defineRoutes({
  ChatsScreen: { load: () => import('./list/ChatsScreen'), options: chatsTitle },
  ChatsBiddingScreen: { load: () => import('./list/ChatsBiddingScreen'), options: chatsTitle },
});

/** Over the signed-in shell. */
export const chatRoutes = {
  Chat: { component: ChatOfFlag, options: () => ({ title: ' ' }) },
};
