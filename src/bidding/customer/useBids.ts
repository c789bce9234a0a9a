import { useState } from 'react';
import { later } from '@/core/later';
import { onFrames } from '@/core/live/onFrames';
import { BID_CHATS } from '@/core/live/socketNames';
import { useFrames } from '@/core/live/useFrames';
import { useSubscription } from '@/core/live/useSubscription';
import { Orders } from '@/core/orders';
import type { OrderBid } from '@/core/records/bid';
import type { ChatInfo } from '@/core/records/chat';
import type { Order } from '@/core/records/order';
import { useInvitations } from '@/core/writers/marks';
import { useNewRows } from '@/ui/lists/useNewRows';
import { usePagedList } from '@/ui/lists/usePagedList';
import { invitationRow, sortData } from './bidRows';
import { type BidsTab, INVITATIONS, SHORTLISTED } from './bidsTab';
import { inBatches } from './live/inBatches';

const RELOAD_DELAY_MS = 500;

/** The rows of one tab, kept up to date. New bids are only counted until the customer asks. */
export function useBids({ id }: Order, tab: BidsTab, ordering: string) {
  const isInvitations = tab === INVITATIONS;
  const list = usePagedList(
    () =>
      isInvitations
        ? Orders.getInvintationsSearch(id, ordering)
        : Orders.getBidsSearch(id, tab === SHORTLISTED, ordering),
    {
      reloadOn: ['bidShortlisted', 'getBids'],
      reloadAbout: id,
      reloadDelayMs: RELOAD_DELAY_MS,
      isLive: true,
    },
  );
  const { pager } = list;
  const news = useNewRows(list);
  const [newBids, setNewBids] = useState<OrderBid[]>([]);
  // The bid of a deleted account has no writer any more.
  const held = list.rows?.filter(({ executor }) => executor !== null);
  const rows = isInvitations ? held?.map(invitationRow) : held;

  const change = (row: OrderBid, fields: Partial<OrderBid>) => {
    if (!isInvitations) pager.merge(row.id, fields);
    else if (row.bid) pager.merge(row.invite_id, { bid: { ...row.bid, ...fields } });
    else pager.merge(row.invite_id, fields);
  };
  /** Only rows with a bid: an invitation without one can have the same id as a bid. */
  const bidWith = (bidId: number | undefined) =>
    rows?.find((row) => row.id === bidId && (!isInvitations || row.bid));

  const addNewBidFromStream = (batch: OrderBid[]) => {
    if (isInvitations) {
      if (rows) void pager.refresh();
      return;
    }
    const unseen = batch.filter((bid) => !bidWith(bid.id));
    unseen.forEach((bid) => news.add(bid.id));
    setNewBids((known) => [
      ...unseen,
      ...known.filter((bid) => unseen.every((other) => other.id !== bid.id)),
    ]);
  };
  const updateExistingBidFromStream = (bid: Partial<OrderBid>) => {
    const row = bidWith(bid.id);
    if (row) change(row, bid);
  };
  const inviteBidFromStream = (invitation: Partial<OrderBid>) => {
    const { invite_id } = invitation;
    if (isInvitations && invite_id) {
      pager.merge(invite_id, { ...invitation, id: invite_id });
    }
  };

  const follow = (add: (bid: OrderBid) => void) =>
    onFrames('bid', ({ event, object }) => {
      if (event === 'new' && object?.order_id === id) add(object as OrderBid);
    });
  useSubscription<OrderBid[]>((take) => inBatches(follow, take), addNewBidFromStream);

  useFrames('bid', ({ event, object }) => {
    if (object?.order_id !== id) return;
    if (event === 'edit' || event === 'bid_badge') updateExistingBidFromStream(object);
    if (event === 'invite') inviteBidFromStream(object);
  });

  useFrames('chat_bid', (chat) => {
    if (chat?.order_id !== id || !BID_CHATS.includes(chat.chat_type)) return;
    const preview = previewOf(chat);
    for (const row of rows ?? []) {
      if (row.chat_info?.id === chat.chat_id) {
        change(row, { chat_info: { ...row.chat_info, ...preview } });
      }
    }
  });

  // Writers are invited on another screen, which lies above this list.
  useInvitations(({ order, invited }) => {
    if (!isInvitations || !invited || order !== id) return;
    void later(RELOAD_DELAY_MS).then(() => pager.refresh());
  });

  return {
    list,
    rows: rows && sortData(rows),
    /** Those that are not among the rows yet, the latest batch first. */
    newBids: newBids.filter(({ id: bid }) => news.keys.includes(bid)),
  };
}

const PREVIEW = [
  'messages',
  'is_locked',
  'last_message',
  'last_message_date',
  'last_message_user',
  'chat_id',
] as const;

const previewOf = (chat: ChatInfo) => ({
  ...(Object.fromEntries(PREVIEW.map((name) => [name, Reflect.get(chat, name)])) as ChatInfo),
  unread_messages: chat.new_messages || chat.unread_messages,
});
