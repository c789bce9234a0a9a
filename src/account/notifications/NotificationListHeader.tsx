import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';

interface NotificationListHeaderProps {
  /** How many are unread. */
  count: number;
  markReadAll: () => unknown;
}

export function NotificationListHeader({ count, markReadAll }: NotificationListHeaderProps) {
  if (count <= 0) return null;
  return (
    <View style={styles.header}>
      <AppText heading size={16} weight="semibold" style={styles.title}>
        {translate('NOTIFICATIONS.RECENT_ACTIVITY')}
      </AppText>
      <Button
        size={32}
        color="primary"
        icon="doubleCheck"
        txt={translate('NOTIFICATIONS.READ_ALL')}
        pressed={markReadAll}
        extraStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 16,
  },
  title: { flexGrow: 1 },
  button: { width: 188 },
});
