import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useChat } from '@/core/chats/useChat';
import { logged } from '@/core/log';
import type { Routes } from '@/core/navigation';
import { removeNotices } from '@/platform/notices/notices';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { ComposerPlace } from '../composer/ComposerPlace';
import { AboveKeyboard } from '../conversation/AboveKeyboard';
import { useChatHeader } from '../conversation/useChatHeader';
import { useChatTitle } from '../conversation/useChatTitle';
import { useLiveChat } from '../conversation/useLiveChat';
import { useChatRating } from '../feedback/useChatRating';
import { useBidChanges } from '../hire/useBidChanges';
import { useBidHire } from '../hire/useBidHire';
import { MemberList } from '../members/MemberList';
import { ChatHeaderArea } from './ChatHeaderArea';
import { OlderComposer } from './OlderComposer';
import { OlderMessages } from './OlderMessages';
import { UnavailableWriter } from './UnavailableWriter';
import { useWriterState } from './useWriterState';

const MEMBERS_HEIGHT = 450;

interface OlderChatProps {
  chatId: number;
  params: Routes['Chat'];
}

export function OlderChat({ chatId, params }: OlderChatProps) {
  const chat = useLiveChat(chatId);
  useEffect(() => {
    removeNotices(`chat${chatId}`).catch(logged('Remove the notices of a chat'));
  }, [chatId]);
  const members = useRef<SheetHandle>(null);

  const crmChat = useChat(chat, (state) => state.crmChat);
  const orderId = crmChat?.order_id ?? params.chat.order_id ?? params.order_id;
  useChatTitle(orderId);

  const hiring = useBidHire(params, crmChat?.status === 'CLOSED');
  useBidChanges(chat, hiring.read);
  const writer = useWriterState(orderId, hiring.profile);
  const rating = useChatRating(chat);
  const showMembers = () => {
    Keyboard.dismiss();
    members.current?.present();
  };
  useChatHeader({ isKnown: crmChat !== undefined, icon: rating.icon, more: showMembers });

  return (
    <AboveKeyboard>
      <ChatHeaderArea
        chat={params.chat}
        writer={writer.canBeHired ? hiring.profile : undefined}
        hire={hiring.hire}
      />
      <OlderMessages chat={chat} />
      <ComposerPlace chat={chat}>
        {writer.isLocked ? <UnavailableWriter /> : <OlderComposer chat={chat} orderId={orderId} />}
      </ComposerPlace>
      {hiring.sheet}
      {rating.sheet}
      <AppBottomSheet bottomSheetRef={members} snap={MEMBERS_HEIGHT}>
        <MemberList membersData={crmChat?.members} close={() => members.current?.dismiss()} />
      </AppBottomSheet>
    </AboveKeyboard>
  );
}
