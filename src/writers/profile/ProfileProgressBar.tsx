import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { PublicProfile } from '@/core/records/account';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ProfileSection } from './ProfileSection';

const GROW_AFTER_MS = 500;
const GROWTH = { transitionProperty: 'width', transitionDuration: 500 } as const;
const GRADIENTS = [
  ['#0082D5', '#A234D5'],
  ['#A234D5', '#D74059'],
  ['#FF8D48', '#FFDA2E'],
  ['#16740F', '#32D429'],
] as const;

const anyGradient = () => GRADIENTS[Math.floor(Math.random() * GRADIENTS.length)] ?? GRADIENTS[0];

interface BarProps {
  title: string;
  /** Nothing is written for a zero. */
  value: number;
  /** From 0 to 1. */
  fill: number;
}

/** A bar that grows from empty when it appears. */
function Bar({ title, value, fill }: BarProps) {
  const { baseStyles } = useThemeStyles();
  const [gradient] = useState(anyGradient);
  const [grown, setGrown] = useState(0);
  const width = Math.min(Math.max(grown, 0), 1) * 100;

  useEffect(() => {
    const timer = setTimeout(() => setGrown(fill), GROW_AFTER_MS);
    return () => clearTimeout(timer);
  }, [fill]);

  return (
    <View>
      <View style={styles.row}>
        <AppText style={styles.title}>{title}</AppText>
        <AppText weight="semibold">{value > 0 && value}</AppText>
      </View>
      <View style={[styles.track, baseStyles.bgUI6]}>
        <Animated.View style={[styles.line, GROWTH, { width: `${width}%` }]}>
          <LinearGradient
            colors={gradient}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.5, y: 0 }}
            style={styles.gradient}
          />
        </Animated.View>
      </View>
    </View>
  );
}

interface ProfileProgressBarProps {
  label: string;
  writer: PublicProfile;
  /** The list that gets a bar for each row; without it there is a single bar. */
  property?: 'orders_by_subjects' | 'orders_by_types';
  /** The number and the fill, from 0 to 1, of the single bar. */
  value?: number;
  value_bar?: number;
}

/** A heading with the bars of what the writer has done. */
export function ProfileProgressBar({
  label,
  writer,
  property,
  value = 0,
  value_bar = 0,
}: ProfileProgressBarProps) {
  const total = writer.stats?.orders_completed_total ?? 0;
  return (
    <ProfileSection title={label}>
      {property ? (
        writer[property]?.map(({ title, completed }) => (
          <Bar
            key={title}
            title={title}
            value={completed}
            fill={total > 0 ? completed / total : 0}
          />
        ))
      ) : (
        <Bar title={label} value={value_bar > 0 ? value : 0} fill={value_bar} />
      )}
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  track: { height: 4, marginTop: 4, borderRadius: 2, overflow: 'hidden' },
  line: { height: 4 },
  gradient: { flex: 1, borderRadius: 2 },
});
