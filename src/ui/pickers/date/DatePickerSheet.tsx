import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/isIOS';
import { toFiveMinutes } from '@/core/orders/deadlines';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { Modal } from '@/platform/screen/topLayer';
import { Button } from '@/ui/button/Button';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';
import { DatePickerHeader } from './DatePickerHeader';
import { DateWheels } from './DateWheels';
import { deadlineBounds, filterBounds } from './pickerBounds';

interface MainDatePickerProps {
  /** Where the wheels start. */
  dateValue: Date;
  /** The picker is done, applied or not: the caller takes it away. */
  closeModal: () => void;
  /** Called with the chosen date, as both arguments, when it is applied. */
  changeValue: (value: Date, date: Date) => void;
  title?: string;
  /** A text button that closes, in place of the title. */
  btnTxt?: string;
  /** Chooses among past dates for a filter, in place of a deadline. */
  filterType?: boolean;
  mode?: 'date' | 'time' | 'datetime';
  /** Bounds of a deadline. */
  minDate?: Date;
  maxDate?: Date;
}

/** A bottom sheet with wheels for a date, a time of day or both. It is open while it is mounted. */
export function DatePickerSheet({
  dateValue,
  closeModal,
  changeValue,
  title = translate('ORDER_DETAILS.SELECT_YOUR_DEADLINE'),
  btnTxt,
  filterType = false,
  mode = 'datetime',
  minDate,
  maxDate,
}: MainDatePickerProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const [clock24] = useState(() => Profile.timeFormat === '24');
  const [date, setDate] = useState(dateValue);
  const [now, setNow] = useState(() => new Date());

  const bounds = filterType ? filterBounds(now) : deadlineBounds(now, minDate, maxDate);

  const change = (turn: (latest: Date) => Date) => {
    const rounded = mode === 'time' && !filterType ? toFiveMinutes : (turned: Date) => turned;
    setDate((latest) => rounded(turn(latest)));
    setNow(new Date());
  };

  const apply = () => {
    changeValue(date, date);
    closeModal();
  };

  return (
    <Modal transparent statusBarTranslucent animationType="slide" onRequestClose={closeModal}>
      <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={styles.screen}>
        <View style={[styles.sheet, baseStyles.bgUI7, { minHeight: isIOS ? 370 : 330 + bottom }]}>
          <DatePickerHeader
            title={title}
            btnTxt={btnTxt}
            isFilter={filterType}
            close={closeModal}
          />
          <DateWheels
            mode={mode}
            minuteStep={filterType ? 1 : 5}
            clock24={clock24}
            date={date}
            change={change}
            {...bounds}
          />
          <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
            <Button size={48} color="blue" txt={translate('ORDER_DETAILS.APPLY')} pressed={apply} />
          </View>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Dismiss"
          onPress={closeModal}
          style={styles.backdrop}
        />
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Bottom to top, so that the wheels come first for the keyboard and for screen readers.
  screen: { flex: 1, flexDirection: 'column-reverse' },
  backdrop: { flex: 1 },
  sheet: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.16)',
  },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});
