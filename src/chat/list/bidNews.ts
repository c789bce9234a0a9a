import { BID_CHATS } from '@/core/live/socketNames';
import type { ChatListItem } from '@/core/records/chat';
import type { StreamPayloads } from '@/core/records/frames';

type BidNews = StreamPayloads['chat_bid'];

/** What a live frame changes in the row that stands for all chats about an order's bids. */
export function withBidNews(group: ChatListItem, news: BidNews): Partial<ChatListItem> {
  if (news.order_id !== group.order_id || !BID_CHATS.includes(news.chat_type)) return {};
  if (!group.bids?.some(({ chat_id }) => chat_id === news.chat_id)) return {};
  const message = {
    last_message: news.last_message ?? '',
    last_message_date: news.last_message_date ?? '',
    last_message_user: news.last_message_user,
  };
  const new_messages = news.new_messages || news.unread_messages || 0;
  const bids = group.bids.map((bid) => {
    if (bid.chat_id !== news.chat_id) return bid;
    const {
      last_message_is_read = bid.last_message_is_read,
      last_message_files_num = bid.last_message_files_num,
    } = news;
    return { ...bid, ...message, last_message_is_read, last_message_files_num, new_messages };
  });
  const isNewest = message.last_message_date >= (group.last_message_date ?? '');
  return { bids, ...(isNewest && message.last_message_date && message) };
}
