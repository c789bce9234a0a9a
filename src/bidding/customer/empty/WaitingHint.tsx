import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { StopwatchIconDark, StopwatchIconLight } from './StopwatchIcon';

const WAIT_MS = 120_000;

/** Tells how long the first bids take, until that time is over. */
export function WaitingHint({ since }: { since: string }) {
  const { baseStyles, dark } = useThemeStyles();
  const [left, setLeft] = useState(() => Date.parse(since) + WAIT_MS - Date.now());
  const isOver = !(left > 0);

  useEffect(() => {
    if (isOver) return undefined;
    const timer = setTimeout(() => setLeft(0), left);
    return () => clearTimeout(timer);
  }, [left, isOver]);

  if (isOver) return null;
  return (
    <View accessible style={[styles.panel, baseStyles.bgUI7]}>
      <AppText size={12}>This process can take up to</AppText>
      <View style={styles.time}>
        {dark ? <StopwatchIconDark /> : <StopwatchIconLight />}
        <AppText size={12} weight="semibold">
          2 minutes.
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
