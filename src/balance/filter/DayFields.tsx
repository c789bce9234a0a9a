import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { dayFrom, type Days, dayText, ENDS } from './days';

const WORDS = {
  date_from: { label: 'ORDERS.FROM', title: 'ORDERS.DATE_FROM' },
  date_to: { label: 'ORDERS.TO', title: 'ORDERS.DATE_TO' },
} as const;

interface DayFieldsProps {
  days: Days;
  change: (days: Days) => void;
}

/** The first and the last day of a range; each can be left open. */
export function DayFields({ days, change }: DayFieldsProps) {
  const { baseStyles, colors } = useThemeStyles();
  const [picked, setPicked] = useState<(typeof ENDS)[number]>();
  return (
    <View>
      {ENDS.map((end) => {
        const day = days[end];
        return (
          <RowButton
            key={end}
            role="button"
            onPress={() => setPicked(end)}
            style={[baseStyles.sortItem, styles.row]}
          >
            <AppText style={styles.label}>{translate(WORDS[end].label)}:</AppText>
            <AppText tone={day ? 'main' : 'second'} weight={day ? 'semibold' : 'regular'}>
              {day ? dayFrom(day).format('MMM DD, YYYY') : '-- --, ----'}
            </AppText>
            <ArrowRight size={20} strokeWidth={1.5} color={colors.ui2} />
          </RowButton>
        );
      })}
      {picked && (
        <DatePickerSheet
          key={picked}
          filterType
          mode="date"
          title={translate(WORDS[picked].title)}
          dateValue={days[picked] ? dayFrom(days[picked]).toDate() : new Date()}
          changeValue={(date) => change({ ...days, [picked]: dayText(date) })}
          closeModal={() => setPicked(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 'auto',
    minHeight: 40,
    marginHorizontal: 16,
    paddingVertical: 7,
  },
  label: { flex: 1 },
});
