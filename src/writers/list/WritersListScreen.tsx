import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { SearchIcon } from '@/ui/lists/SearchIcon';
import { useParams } from '@/ui/navigation/routes';
import { holdsAllPages } from '@/ui/pager/holdsAllPages';
import { Pager } from '@/ui/pager/Pager';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { useThemeStyles } from '@/ui/theme';
import type { WritersListKind } from './useWriters';
import { WritersListComponent } from './WritersListComponent';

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
  if (order) return 'Invite writers';
  return translate(type === 'position' ? 'SIDEBAR.POSITION' : 'TABS.WRITERS');
}

/** The directory of writers: to look around in, to invite from, or to compare oneself with. */
export default function WritersListScreen() {
  const params: WritersListParams = useParams<'InviteWritersBidding' | 'WriterPosition'>() ?? {};
  const { order, type } = params;
  const { baseStyles } = useThemeStyles();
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
  if (!isSignedIn || type === 'position') return <WritersListComponent {...list} status="all" />;

  const pages = isInvite ? tabs.slice(0, 2) : tabs;
  const isHeld = (page: number) => page === selected || holdsAllPages();
  return (
    <View style={[styles.screen, baseStyles.background]}>
      <View style={baseStyles.bgUI7}>
        <SegmentedControl
          values={pages.map(({ title }) => translate(title))}
          selected={selected}
          select={select}
        />
      </View>
      <Pager page={selected} onPageChange={select}>
        {pages.map(({ status }, index) =>
          isHeld(index) ? (
            <WritersListComponent
              key={status}
              {...list}
              status={status}
              followsBlocking={pages.length === tabs.length && isHeld(tabs.length - 1)}
            />
          ) : (
            <View key={status} />
          ),
        )}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
