import { BID_CHATS } from '@/core/live/socketNames';
import type { ChatListItem } from '@/core/records/chat';
import type { OrderState } from '@/core/records/orderState';

const TAKEN: readonly unknown[] = ['IN_PROGRESS', 'COMPLETED'] satisfies OrderState[];

type Talk = Partial<Pick<ChatListItem, 'chat_type' | 'order_status'>>;

/** How the order of a chat stands for the user: closed for a writer when another one was hired. */
export function orderStatusOf({ chat_type, order_status }: Talk, isWriter: boolean) {
  const isLost = isWriter && BID_CHATS.includes(chat_type) && TAKEN.includes(order_status);
  return isLost ? 'CLOSED' : order_status;
}
