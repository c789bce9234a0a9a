import type { ChatListItem } from '@/core/records/chat';
import { translate } from '@/core/texts';
import { shortened } from '@/ui/text/shortened';

const MOST_LETTERS = 45;

const removeExtraSpace = (text: string) => text.replace(/\s{2,}/g, ' ').trim();

/** The text of a row: the newest message, its files, or a hint to write one. */
export function lastMessage({ last_message, last_message_files_num, bids }: ChatListItem) {
  if (last_message?.trim()) {
    return removeExtraSpace(shortened(last_message, MOST_LETTERS)).replace(' ...', '...').trim();
  }
  if (bids) return '';
  return last_message_files_num > 0
    ? `Added ${last_message_files_num} file(s) to the order`
    : `${translate('CHAT_BODY.SEND_MESSAGE')}...`;
}

/** An unsent text without line breaks, as a row shows it. */
export const draftText = (draft: string) => removeExtraSpace(draft).replace(/[\r\n]/g, ' ');
