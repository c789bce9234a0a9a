import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { Chats } from '@/core/chats';
import { ApiError } from '@/core/http/apiError';
import { useFrames } from '@/core/live/useFrames';
import type { ChatListItem } from '@/core/records/chat';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { useRecord } from '@/ui/reading/useRecord';
import { useThemeStyles } from '@/ui/theme';
import { withBidNews } from './bidNews';
import { ChatCard } from './ChatCard';
import { RowLine } from './ChatList';

/** Reads the row again from the first page of the chats. If it is not there, nothing changes. */
async function readGroup({ bids: known = [] }: ChatListItem) {
  const chats = Chats.getListChats();
  if (!(await chats.load())) throw new ApiError('unanswered');
  // Closed chats about the same order are in another row.
  const isKnown = ({ chat_id }: ChatListItem) => known.some((bid) => bid.chat_id === chat_id);
  const group = chats.objects.find(({ bids }) => bids?.some(isKnown));
  if (!group) throw new ApiError('refused');
  return group;
}

/** The chats about the bids on one order. */
export default function ChatsBiddingScreen() {
  const { chat } = useParams<'ChatsBiddingScreen'>();
  const { order_id } = chat;
  const { baseStyles } = useThemeStyles();
  const { record: group = chat, change } = useRecord(() => readGroup(chat), {
    known: chat,
    reloadOn: ['chatList'],
    isQuiet: true,
  });
  useFrames('chat_bid', (news) => change((known) => withBidNews(known, news)));
  useTitle(`Order #${order_id}`);

  return (
    <ScrollView style={baseStyles.background}>
      {group.bids?.map((bid) => (
        <Fragment key={bid.chat_id}>
          <ChatCard bidsList chat={{ ...bid, chat_type: 'BID' }} order_id={order_id} />
          <RowLine />
        </Fragment>
      ))}
    </ScrollView>
  );
}
