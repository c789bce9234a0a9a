import { StyleSheet, View } from 'react-native';
import { useValue } from '@/core/live/useValue';
import { Profile } from '@/core/profile';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { localTime } from './localTime';

interface CountryAndTimeProps {
  /** The country's two-letter code, in upper or lower case. */
  country: string;
  zone?: string | null;
}

/** The flag of a user's country and the time of day there. */
export function CountryAndTime({ country, zone }: CountryAndTimeProps) {
  const block = useValue(Profile.userBlock);
  const time = useTimeText(() =>
    block ? (localTime(zone, Number(block.time_format) === 12) ?? '') : '',
  );
  return (
    <View style={styles.place}>
      <CountryFlag code={country.toLowerCase()} size={14} />
      <AppText tone="second">{time}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
