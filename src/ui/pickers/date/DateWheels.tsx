import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { Wheel, WHEEL_HEIGHT } from './Wheel';
import { ROW_HEIGHT } from './WheelMotion';
import { wheelsOf, type WheelSettings } from './wheelsOf';

const FADED = 2 * ROW_HEIGHT;
/** Shares of the width: "Wed, Dec 30" and "September" fit in large letters on a narrow phone. */
const shares: Record<string, number> = { Date: 2.7, Month: 1.5 };

interface DateWheelsProps extends WheelSettings {
  date: Date;
  /** Takes a function of the latest date, because several wheels may turn at the same time. */
  change: (turn: (latest: Date) => Date) => void;
}

/** A date, a time of day or both on wheels. */
export function DateWheels({ date, change, ...settings }: DateWheelsProps) {
  const { baseStyles, colors } = useThemeStyles();
  // The first and the last day of the rows, which do not change while the wheels turn. A date to
  // start from has a row even if it is out of the bounds.
  const [days] = useState(() => {
    const { minimum, maximum } = settings;
    return [date < minimum ? date : minimum, date > maximum ? date : maximum] as const;
  });
  const wheels = (shown: Date) => wheelsOf(shown, days, settings);
  const surface = colors.ui7;
  const clear = `${surface}00`;

  return (
    <View style={styles.wheels}>
      <View style={[styles.middle, baseStyles.bgUI9]} />
      {wheels(date).map((wheel, place) => (
        <View key={wheel.name} style={{ flex: shares[wheel.name] ?? 1 }}>
          <Wheel
            wheel={wheel}
            onTurn={(row) => change((latest) => wheels(latest)[place]?.turnedTo(row) ?? latest)}
          />
        </View>
      ))}
      <LinearGradient colors={[surface, clear]} style={[styles.fade, styles.top]} />
      <LinearGradient colors={[clear, surface]} style={[styles.fade, styles.bottom]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { height: WHEEL_HEIGHT, flexDirection: 'row', paddingHorizontal: 16 },
  middle: {
    position: 'absolute',
    top: FADED,
    start: 16,
    end: 16,
    height: ROW_HEIGHT,
    borderRadius: 12,
  },
  fade: { position: 'absolute', start: 0, end: 0, height: FADED, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
