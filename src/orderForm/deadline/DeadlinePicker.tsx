import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { InlineDateTimePicker, openDateTimePicker } from '@/platform/screen/dateTimePicker';
import { PressableScale } from '@/ui/button/PressableScale';
import { deadlineBounds } from '@/ui/pickers/date/pickerBounds';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface DeadlinePickerProps {
  /** Without it, the picker starts at the earliest deadline that is allowed. */
  initialDate?: Date | string;
  pickerMode: 'date' | 'time';
  /** Called with the chosen date and time in UTC. */
  changeDeadline: (deadline: string) => void;
  closePicker: () => void;
}

const startOf = (initialDate?: Date | string) =>
  initialDate ? new Date(initialDate) : deadlineBounds(new Date()).minimum;

const choiceOf = (mode: 'date' | 'time', value: Date, now: Date) => ({
  mode,
  value,
  ...deadlineBounds(now),
  minuteStep: 5 as const,
  clock24: Profile.timeFormat === '24',
});

/** The phone's own picker for the day or the time of a deadline. */
export function DeadlinePicker(props: DeadlinePickerProps) {
  if (!isIOS) return <DialogPicker {...props} />;
  return <SheetPicker key={String(props.initialDate)} {...props} />;
}

function DialogPicker(props: DeadlinePickerProps) {
  const { initialDate, pickerMode, changeDeadline, closePicker } = props;
  const open = useEffectEvent(() => {
    const picked = (date: Date) => {
      closePicker();
      changeDeadline(date.toISOString());
    };
    const choice = choiceOf(pickerMode, startOf(initialDate), new Date());
    return openDateTimePicker(choice, picked, closePicker);
  });
  useEffect(() => open(), [pickerMode]);
  return null;
}

function SheetPicker(props: DeadlinePickerProps) {
  const { initialDate, pickerMode, changeDeadline, closePicker } = props;
  const { baseStyles, dark } = useThemeStyles();
  const [held, setHeld] = useState(() => ({
    date: startOf(initialDate),
    now: new Date(),
  }));

  const set = () => {
    closePicker();
    changeDeadline(held.date.toISOString());
  };
  return (
    <View>
      <InlineDateTimePicker
        choice={choiceOf(pickerMode, held.date, held.now)}
        dark={dark}
        change={(date) => setHeld({ date, now: new Date() })}
      />
      <View style={[styles.buttons, baseStyles.borderTopUI6]}>
        <PressableScale handlePress={closePicker} style={styles.button}>
          <AppText size={16}>{translate('DRAFT_ORDER.NEW_CANCEL')}</AppText>
        </PressableScale>
        <PressableScale handlePress={set} style={styles.button}>
          <AppText size={16} weight="bold" tone="primary">
            {translate('DRAFT_ORDER.NEW_SET')}
          </AppText>
        </PressableScale>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 52 },
});
