import { BID_CHATS } from '@/core/live/socketNames';
import type { ChatListItem } from '@/core/records/chat';
import type { OrderState } from '@/core/records/orderState';

const TAKEN: readonly unknown[] = ['IN_PROGRESS', 'COMPLETED'] satisfies OrderState[];

type Talk = Partial<Pick<ChatListItem, 'chat_type' | 'order_status'>>;

/** The status of a chat's order as the user sees it: "CLOSED" for a writer if another was hired. */
export function orderStatusOf({ chat_type, order_status }: Talk, isWriter: boolean) {
  const isLost = isWriter && BID_CHATS.includes(chat_type) && TAKEN.includes(order_status);
  return isLost ? 'CLOSED' : order_status;
}
