import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { dayName, type MessageDate } from './messageDates';

/** Stands between the messages of two days. */
export const DayLine = ({ date }: { date: MessageDate }) => (
  <AppText size={12} tone="second" center style={styles.day}>
    {dayName(date)}
  </AppText>
);

const styles = StyleSheet.create({ day: { marginTop: 16, marginBottom: 8 } });
