import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { SectionStatus } from '@/core/records/application';
import { useThemeStyles } from '@/ui/theme';
import { statusLook } from './statusLook';

const CHANGE = { transitionProperty: 'backgroundColor', transitionDuration: 400 } as const;

/** All steps in one line, each in the color of its status. */
export function StepTrack({ statuses }: { statuses: (SectionStatus | undefined)[] }) {
  const theme = useThemeStyles();
  const done = statuses.filter((status) => status === 'approved').length;
  const colorOf = (status: SectionStatus | undefined) =>
    status === 'approved' || status === 'updated'
      ? statusLook(status, theme)?.color
      : theme.colors.ui6;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Approved steps"
      aria-valuemin={0}
      aria-valuemax={statuses.length}
      aria-valuenow={done}
      style={styles.track}
    >
      {statuses.map((status, index) => (
        <Animated.View
          key={index}
          style={[styles.step, CHANGE, { backgroundColor: colorOf(status) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', gap: 4 },
  step: { flex: 1, height: 6, borderRadius: 3 },
});
