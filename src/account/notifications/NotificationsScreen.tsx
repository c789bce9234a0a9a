import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { useThemeStyles } from '@/ui/theme';
import { NotificationCard } from './NotificationCard';
import { NotificationListHeader } from './NotificationListHeader';
import { useFirstVisit } from './useFirstVisit';
import { useNotifications } from './useNotifications';

/** What has happened to the user's orders, money and account. */
export default function NotificationsScreen() {
  const list = useNotifications();
  const { rows, failure, unread, read, open, readAll } = list;
  const { isCustomer } = useUser();
  useFirstVisit(Boolean(rows?.length));

  if (!rows && !failure) return <ScreenLoading />;
  return (
    <PagedList
      list={list}
      failed="The notifications could not be loaded"
      ListHeaderComponent={
        rows && unread > 0 ? <NotificationListHeader count={unread} markReadAll={readAll} /> : null
      }
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => (
        <NotificationCard
          key={item.id}
          notification={item}
          read={() => read(item)}
          open={() => open(item)}
        />
      )}
      ListEmptyComponent={
        <EmptyList
          type="notifs"
          text1="NOTIFICATIONS.NO_NOTIFICATIONS_P1"
          // Only customers place orders.
          text2={`${isCustomer ? 'NOTIFICATIONS' : 'NOTIFICATIONS_POPUP'}.NO_NOTIFICATIONS_P2`}
        />
      }
    />
  );
}

function Separator() {
  const { colors } = useThemeStyles();
  return <View style={[styles.line, { backgroundColor: colors.ui6 }]} />;
}

const styles = StyleSheet.create({
  // The list leaves no space for so thin a line, and the next row would cover it. So the line is
  // drawn over the row above.
  line: { height: StyleSheet.hairlineWidth, marginTop: -StyleSheet.hairlineWidth },
});
