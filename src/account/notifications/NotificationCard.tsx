import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { StyleSheet, View } from 'react-native';
import type { InAppNotification } from '@/core/records/notification';
import { Pressable } from '@/ui/button/Pressable';
import { BadgePulse } from '@/ui/motion/BadgePulse';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { NotificationSender } from './NotificationSender';
import { notificationText } from './notificationText';

dayjs.extend(relativeTime);

/** How long ago a date was. A later one counts as now: the server's clock may be a little ahead. */
const age = (date: string | null) =>
  date ? dayjs(Math.min(dayjs(date).valueOf(), Date.now())).fromNow() : '';

interface NotificationCardProps {
  notification: InAppNotification;
  /** Called when the user swipes the notification aside. */
  read: () => unknown;
  open: () => unknown;
}

/** One notification; a press opens what it is about. */
export function NotificationCard({ notification, read, open }: NotificationCardProps) {
  const { baseStyles } = useThemeStyles();
  const { sender, date } = notification;
  const when = useTimeText(() => age(date));
  const isNew = !notification.read;
  return (
    <SwipeableRow type="notifications" isSwipeLeft={isNew} swipe={read}>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        style={({ pressed }) => [styles.card, pressed ? baseStyles.bgUI8 : baseStyles.bgUI7]}
      >
        <NotificationSender />
        <View style={styles.texts}>
          <View style={styles.top}>
            <View style={styles.origin}>
              {sender?.nickname && (
                <AppText size={12} weight="semibold" lines={1} style={styles.name}>
                  {sender.nickname}
                </AppText>
              )}
              <AppText size={12} tone="second">
                {when}
              </AppText>
            </View>
            {isNew && <BadgePulse />}
          </View>
          <AppText size={12} tone="second">
            {notificationText(notification).map(({ text, isBold }, index) => (
              <AppText
                key={index}
                size={12}
                weight={isBold ? 'semibold' : 'regular'}
                tone="inherit"
              >
                {text}
              </AppText>
            ))}
          </AppText>
        </View>
      </Pressable>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The age goes below a long name.
  origin: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  name: { maxWidth: '100%' },
});
