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
import { ChatComposer } from './ChatComposer';
import { ChatMessages } from './ChatMessages';
import { HireBanner } from './HireBanner';
import { useReplyIntro } from './useReplyIntro';

interface OpenChatProps {
  chatId: number;
  params: Routes['Chat'];
}

export function OpenChat({ chatId, params }: OpenChatProps) {
  const chat = useLiveChat(chatId);
  const isReady = useChat(chat, (state) => state.isReady);
  const crmChat = useChat(chat, (state) => state.crmChat);
  const orderId = crmChat?.order_id ?? params.chat.order_id ?? params.order_id;
  useChatTitle(orderId);

  const hiring = useBidHire(params, crmChat?.status === 'CLOSED');
  useBidChanges(chat, hiring.read);
  const intro = useReplyIntro(isReady);
  const menu = useChatMenu(crmChat, orderId);
  const rating = useChatRating(chat);
  useChatHeader({ isKnown: crmChat !== undefined, icon: rating.icon, more: menu.open });

  return (
    <AboveKeyboard>
      {hiring.profile && <HireBanner bid={hiring.profile} hire={hiring.hire} />}
      <ChatMessages chat={chat} />
      <ComposerPlace chat={chat}>
        <ChatComposer chat={chat} orderId={orderId} />
      </ComposerPlace>
      {hiring.sheet}
      {rating.sheet}
      {menu.sheet}
      {intro}
    </AboveKeyboard>
  );
}
