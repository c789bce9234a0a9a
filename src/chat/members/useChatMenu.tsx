import { useRef } from 'react';
import { openOrderOfChat } from '@/core/chats/openChat';
import type { CrmChat } from '@/core/records/chat';
import { translate } from '@/core/texts';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { MemberList } from './MemberList';

const HEIGHT = 300;

/** The chat's menu: its order and its members. */
export function useChatMenu(crmChat?: CrmChat, orderId?: number | null) {
  const sheet = useRef<SheetHandle>(null);
  const viewOrder = orderId && {
    text: 'View order',
    choose: () => openOrderOfChat(orderId),
  };
  const members = {
    text: translate('CHAT_GENERAL.CHAT_MEMBERS'),
    choose: () => sheet.current?.present(),
  };

  return {
    open: () => chooseAction(viewOrder ? [viewOrder, members] : [members]),
    sheet: (
      <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT}>
        <MemberList membersData={crmChat?.members} />
      </AppBottomSheet>
    ),
  };
}
