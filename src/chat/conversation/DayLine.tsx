import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { dayName, type MessageDate } from './messageDates';

const LOOK_AGAIN_MS = 60_000;

const startOfToday = () => dayjs().startOf('day').valueOf();

/** Stands between the messages of two days. A chat may stay open past midnight. */
export function DayLine({ date }: { date?: MessageDate }) {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const timer = setInterval(() => setToday(startOfToday()), LOOK_AGAIN_MS);
    return () => clearInterval(timer);
  }, []);
  if (!date) return null;
  return (
    <AppText size={12} tone="second" center style={styles.day}>
      {dayName(date, dayjs(today))}
    </AppText>
  );
}

const styles = StyleSheet.create({ day: { marginTop: 16, marginBottom: 8 } });
