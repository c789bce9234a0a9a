import { Chats } from '@/core/chats';
import { chatKey } from '@/core/chats/chatKey';
import { BID_CHATS } from '@/core/live/socketNames';
import { useDebouncedCall } from '@/core/live/useDebouncedCall';
import { useFrames } from '@/core/live/useFrames';
import type { ChatListItem } from '@/core/records/chat';
import type { StreamPayloads } from '@/core/records/frames';
import { RELOAD_DELAY_MS, usePagedList } from '@/ui/lists/usePagedList';
import { withBidNews } from './bidNews';
import { useDrafts } from './useDrafts';

/** The ids of the chats that a row stands for: one chat, or all about the bids on an order. */
const chatsBehind = ({ bids, chat_id }: ChatListItem) =>
  bids?.map((bid) => bid.chat_id) ?? [chat_id];

/** The user's active or closed chats, with the unsent texts; they follow the stream. */
export function useChatRows(isActive: boolean) {
  const chats = usePagedList(() => Chats.getListChats(isActive), {
    reloadOn: ['chatList'],
    reloadDelayMs: 0,
    isLive: true,
  });
  const { pager, rows = [] } = chats;
  const refreshSoon = useDebouncedCall(RELOAD_DELAY_MS);

  useFrames('list_of_chat', (news: StreamPayloads['list_of_chat']) => {
    const { chat_id, chat_type, is_locked } = news;
    pager.merge(chat_id, news);
    if (is_locked === undefined) return;
    const held = pager.objects.find((row) => chatsBehind(row).includes(chat_id));
    const belongsHere = is_locked !== isActive;
    // The chat with the hired writer gets a row of its own.
    const isAlone = held?.bids && chat_type && !BID_CHATS.includes(chat_type);
    // The chat is new, or was closed or reopened, and belongs to another list now.
    if (Boolean(held) !== belongsHere || isAlone) refreshSoon(() => pager.refresh());
  });
  useFrames('chat_bid', (news) => {
    pager.merge(chatKey({ ...news, bids: [] }), (group) => withBidNews(group, news));
  });

  const drafts = useDrafts(rows.flatMap(chatsBehind));
  return {
    ...chats,
    rows: chats.rows?.map((row) => {
      const draft_msg = chatsBehind(row)
        .map((id) => drafts[id])
        .find(Boolean);
      return draft_msg ? { ...row, draft: { is_draft: true as const, draft_msg } } : row;
    }),
  };
}
