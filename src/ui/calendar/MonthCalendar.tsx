import dayjs, { type Dayjs } from 'dayjs';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { monthWeeks } from './monthWeeks';

const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

interface MonthCalendarProps {
  selected: Date;
  /** The first and the last day that can be chosen. */
  earliest: Date;
  latest: Date;
  select: (day: Date) => void;
}

/** A month of days to choose one from. */
export function MonthCalendar({ selected, earliest, latest, select }: MonthCalendarProps) {
  const [month, setMonth] = useState(() => dayjs(selected).startOf('month'));
  const title = month.format('MMMM YYYY');
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Turn
          label="Previous month"
          icon={ChevronLeft}
          disabled={!month.isAfter(earliest, 'month')}
          press={() => setMonth(month.subtract(1, 'month'))}
        />
        <AppText size={16} weight="bold" center accessibilityLiveRegion="polite">
          {title}
        </AppText>
        <Turn
          label="Next month"
          icon={ChevronRight}
          disabled={!month.isBefore(latest, 'month')}
          press={() => setMonth(month.add(1, 'month'))}
        />
      </View>
      <View style={styles.week} aria-hidden>
        {WEEKDAYS.map((name) => (
          <AppText key={name} size={12} tone="second" center style={styles.weekday}>
            {name}
          </AppText>
        ))}
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.month}>
        {monthWeeks(month).map((week, at) => (
          <View key={at} style={styles.week}>
            {week.map((day, weekday) => (
              <View key={weekday} style={styles.cell}>
                {day && (
                  <Day
                    day={day}
                    isSelected={day.isSame(selected, 'day')}
                    disabled={day.isBefore(earliest, 'day') || day.isAfter(latest, 'day')}
                    select={select}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

interface DayProps {
  day: Dayjs;
  isSelected: boolean;
  disabled: boolean;
  select: (day: Date) => void;
}

function Day({ day, isSelected, disabled, select }: DayProps) {
  const { colors } = useThemeStyles();
  const isToday = day.isSame(dayjs(), 'day');
  const color = (isSelected && colors.btnText) || (isToday && colors.success) || colors.ui1;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${day.format('dddd, MMMM D, YYYY')}${isToday ? ', today' : ''}`}
      disabled={disabled}
      onPress={() => select(day.toDate())}
      style={({ pressed }) => [
        styles.day,
        isSelected && { backgroundColor: colors.success },
        (pressed || disabled) && styles.faint,
      ]}
    >
      <AppText size={16} weight={isToday ? 'bold' : 'regular'} style={{ color }}>
        {day.date()}
      </AppText>
    </Pressable>
  );
}

interface TurnProps {
  label: string;
  icon: typeof ChevronLeft;
  disabled: boolean;
  press: () => void;
}

function Turn({ label, icon: Icon, disabled, press }: TurnProps) {
  const { colors } = useThemeStyles();
  return (
    <Pressable
      repeats
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [styles.turn, (pressed || disabled) && styles.faint]}
    >
      <Icon size={20} color={colors.ui1} />
    </Pressable>
  );
}

const DAY = 38;

const styles = StyleSheet.create({
  calendar: { gap: 4 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // As high as the longest month, so that the buttons below stay where they are.
  month: { minHeight: 6 * DAY },
  week: { flexDirection: 'row' },
  weekday: { flex: 1 },
  cell: { flex: 1, height: DAY, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: '100%',
    maxWidth: DAY,
    height: DAY - 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: (DAY - 2) / 2,
  },
  faint: { opacity: 0.35 },
});
