import { useEffect, useState } from 'react';
import { Badges } from '@/core/live/badges';
import { useValue } from '@/core/live/useValue';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { logged } from '@/core/log';
import { ListPages } from '@/ui/pager/ListPages';
import { ChatList } from './ChatList';

const countUnread = () => void Badges.getBadges().catch(logged('Read the badges'));

/** The user's active and closed chats. */
export default function ChatsScreen() {
  const [page, setPage] = useState(0);
  const unread = useValue(Badges.chats);
  useEffect(countUnread, []);
  useWhenOutdated(countUnread);

  return (
    <ListPages
      page={page}
      open={setPage}
      pages={[
        {
          status: 'active',
          text: 'Active',
          badge: unread.active_chats_with_new_messages || undefined,
          list: <ChatList chat_filter />,
        },
        {
          status: 'closed',
          text: 'Closed',
          badge: unread.inactive_chats_with_new_messages || undefined,
          list: <ChatList chat_filter={false} />,
        },
      ]}
    />
  );
}
