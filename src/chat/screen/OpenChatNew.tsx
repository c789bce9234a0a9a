import { useChat } from '@/core/chats/useChat';
import type { Routes } from '@/core/navigation';
import { ComposerPlace } from '../composer/ComposerPlace';
import { AboveKeyboard } from '../conversation/AboveKeyboard';
import { useChatHeader } from '../conversation/useChatHeader';
import { useChatTitle } from '../conversation/useChatTitle';
import { useLiveChat } from '../conversation/useLiveChat';
import { useChatRating } from '../feedback/useChatRating';
import { useBidChanges } from '../hire/useBidChanges';
import { useBidHire } from '../hire/useBidHire';
import { useChatMenu } from '../members/useChatMenu';
import { ChatComposerNew } from './ChatComposerNew';
import { ChatHireBannerNew } from './ChatHireBannerNew';
import { ChatMessagesNew } from './ChatMessagesNew';
import { useReplyIntro } from './useReplyIntro';

interface OpenChatNewProps {
  chatId: number;
  params: Routes['Chat'];
}

export function OpenChatNew({ chatId, params }: OpenChatNewProps) {
  const chat = useLiveChat(chatId);
  const isReady = useChat(chat, (state) => state.isReady);
  const crmChat = useChat(chat, (state) => state.crmChat);
  const orderId = crmChat?.order_id ?? params.chat.order_id ?? params.order_id;
  useChatTitle(orderId);

  const hiring = useBidHire(params, crmChat?.status === 'CLOSED');
  useBidChanges(chat, hiring);
  const intro = useReplyIntro(isReady);
  const menu = useChatMenu(crmChat, orderId);
  const rating = useChatRating(chat);
  useChatHeader({ isKnown: crmChat !== undefined, icon: rating.icon, more: menu.open });

  return (
    <AboveKeyboard>
      {hiring.profile && <ChatHireBannerNew bid={hiring.profile} hire={hiring.hire} />}
      <ChatMessagesNew chat={chat} />
      <ComposerPlace chat={chat}>
        <ChatComposerNew chat={chat} orderId={orderId} />
      </ComposerPlace>
      {hiring.sheet}
      {rating.sheet}
      {menu.sheet}
      {intro}
    </AboveKeyboard>
  );
}
