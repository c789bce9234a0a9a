import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { dayName, type MessageDate } from './messageDates';

/** Stands between the messages of two days. */
export function DayLine({ date }: { date?: MessageDate }) {
  const day = useTimeText(() => (date ? dayName(date) : ''));
  if (!day) return null;
  return (
    <AppText size={12} tone="second" center style={styles.day}>
      {day}
    </AppText>
  );
}

const styles = StyleSheet.create({ day: { marginTop: 16, marginBottom: 8 } });
