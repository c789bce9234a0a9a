import type { LiveChat } from '@/core/chats/LiveChat';
import type { ShownMessage } from '@/core/chats/ShownMessage';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { translate } from '@/core/texts';
import { copyText } from '@/platform/device/clipboard';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { shownText } from './olderMessage';

async function copyMessage(message: ShownMessage) {
  try {
    await copyText(shownText(message));
    showFlash('Text copied', 'info');
  } catch (failure) {
    handleError(failure);
  }
}

/** The menu of a message; an unsent one can be sent again or deleted. */
export function offerMessageActions(chat: LiveChat, message: ShownMessage) {
  const copy = { text: translate('CHAT_GENERAL.COPY_TEXT'), choose: () => copyMessage(message) };
  const isOverdue = message.is_pending && message.showError;
  if (!isOverdue) return chooseAction([copy]);
  chooseAction([
    { text: translate('CHAT_GENERAL.RESEND'), choose: () => chat.resend(message) },
    {
      text: translate('CHAT_GENERAL.DELETE'),
      choose: () => chat.remove(message),
      destructive: true,
    },
    copy,
  ]);
}
