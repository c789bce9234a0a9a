import type { ApplicationStepParams } from '@/auth/application/routes';
import { defineRoutes } from '@/ui/navigation/routes';

declare module '@/core/navigation' {
  interface Routes {
    Chats: undefined;
    ChatsScreen: undefined;
    Chat: { chat: Record<string, unknown> } & ApplicationStepParams;
  }
}

export const chatRoutes = defineRoutes({
  Chat: { load: () => import('@/ui/ComingScreen'), options: () => ({ title: ' ' }) },
});
