import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimeChoice, InlinePickerProps } from './dateTimeChoice';

/** The languages that make the wheels of iOS show 12 or 24 hours. */
const CLOCKS = { 12: 'en-US', 24: 'en-GB' };

/** Opens Android's own dialog. Returns a function that closes it. */
export function openDateTimePicker(
  { mode, value, minimum, maximum, minuteStep, clock24 }: DateTimeChoice,
  picked: (date: Date) => void,
  dismissed: () => void,
) {
  DateTimePickerAndroid.open({
    mode,
    value,
    minimumDate: minimum,
    maximumDate: maximum,
    minuteInterval: minuteStep,
    is24Hour: clock24,
    onValueChange: (_event, date) => picked(date),
    onDismiss: dismissed,
    onError: dismissed,
  });
  return () => void DateTimePickerAndroid.dismiss(mode);
}

/** The calendar or the wheels of iOS, which stand in the page. */
export function InlineDateTimePicker({ choice, dark, change }: InlinePickerProps) {
  const { mode, value, minimum, maximum, minuteStep, clock24 } = choice;
  return (
    <DateTimePicker
      display={mode === 'date' ? 'inline' : 'spinner'}
      mode={mode}
      value={value}
      minimumDate={minimum}
      maximumDate={maximum}
      minuteInterval={minuteStep}
      locale={CLOCKS[clock24 ? 24 : 12]}
      themeVariant={dark ? 'dark' : 'light'}
      onValueChange={(_event, date) => change(date)}
    />
  );
}
