import type { BiddingLimit } from './user';

interface CustomerOrderBadges {
  bidding_unread: number;
  canceled_unread: number;
  completed_unread: number;
  in_progress_unread: number;
  draft?: number;
}

interface WriterOrderBadges {
  in_progress_new: number;
  canceled: number;
  completed: number;
  new_invited: number;
  new_bidding: number;
}

export interface ChatBadges {
  total_chats_with_new_messages: number;
  active_chats_with_new_messages: number;
  inactive_chats_with_new_messages: number;
}

/** The unread counters; which of the order counters are there depends on the role. */
export interface BadgeCounts {
  orders: Partial<CustomerOrderBadges & WriterOrderBadges>;
  chats: ChatBadges;
  bidding_limit?: BiddingLimit | null;
}
