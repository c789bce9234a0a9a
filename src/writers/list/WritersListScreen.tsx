import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { SearchIcon } from '@/ui/navigation/SearchIcon';
import { holdsAllPages } from '@/ui/pager/holdsAllPages';
import { ListPages } from '@/ui/pager/ListPages';
import type { WritersListKind } from './useWriters';
import { WriterList } from './WriterList';

const tabs = [
  { status: 'all', title: 'WRITERS.ALL_WRITERS' },
  { status: 'my', title: 'WRITERS.MY_WRITERS' },
  { status: 'blocked', title: 'WRITERS.BLOCKED' },
] as const;

/** What the three routes of the screen are opened with. */
interface WritersListParams {
  /** Invites writers to this order. */
  order?: Order;
  type?: 'position';
}

function titleOf({ order, type }: WritersListParams) {
  if (order) return translate('INVITE.INVITE_WRITERS');
  return translate(type === 'position' ? 'SIDEBAR.POSITION' : 'TABS.WRITERS');
}

/** The directory of writers: to browse, to invite to an order, or as the rating of writers. */
export default function WritersListScreen() {
  const params: WritersListParams = useParams<'InviteWritersBidding' | 'WriterPosition'>() ?? {};
  const { order, type } = params;
  const { user } = useUser();
  const [selected, select] = useState(0);
  const navigation = useNavigation();
  const isInvite = order !== undefined;
  const isSignedIn = Boolean(user);

  useLayoutEffect(() => {
    if (!isSignedIn) return;
    const goTo = () => navigate('SearchScreen', { type: 'writers', order, isInvite });
    navigation.setOptions({ headerRight: () => <SearchIcon goTo={goTo} /> });
  }, [navigation, isSignedIn, order, isInvite]);

  const list: Omit<WritersListKind, 'status'> & { title: string } = {
    order,
    type,
    title: titleOf(params),
  };
  if (!isSignedIn || type === 'position') return <WriterList {...list} status="all" />;

  const shown = isInvite ? tabs.slice(0, 2) : tabs;
  const blocked = tabs.length - 1;
  const followsBlocking = !isInvite && (selected === blocked || holdsAllPages());
  const pages = shown.map(({ status, title }) => ({
    status,
    text: translate(title),
    list: <WriterList {...list} status={status} followsBlocking={followsBlocking} />,
  }));
  return <ListPages pages={pages} page={selected} open={select} />;
}
