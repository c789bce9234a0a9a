import { defineRoutes } from '@/ui/navigation/routes';
import { ChatOfFlag } from './ChatOfFlag';

const chatsTitle = () => ({ title: 'Chats' });

export const chatsTabRoutes = defineRoutes({
  ChatsScreen: { load: () => import('./list/ChatsScreen'), options: chatsTitle },
  ChatsBiddingScreen: { load: () => import('./list/ChatsBiddingScreen'), options: chatsTitle },
});

/** The chat covers the tabs, so it belongs to the root stack. */
export const chatRoutes = {
  Chat: { component: ChatOfFlag, options: () => ({ title: ' ' }) },
};
