import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { earliestDeadline, latestDeadline } from '@/core/orders/deadlines';
import { translate } from '@/core/texts';
import { Modal } from '@/platform/screen/topLayer';
import { Pressable } from '@/ui/button/Pressable';
import { MonthCalendar } from '@/ui/calendar/MonthCalendar';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface DeadlineCalendarProps {
  /** The day that is marked at first. */
  initialDate: Date;
  /** Takes the day, or returns why it cannot be chosen. */
  changeDeadline: (day: Date) => string | undefined;
  closeCalendar: () => void;
}

/** The days on which an order can be due. The calendar is open while it is mounted. */
export function DeadlineCalendar({
  initialDate,
  changeDeadline,
  closeCalendar,
}: DeadlineCalendarProps) {
  const { baseStyles } = useThemeStyles();
  const [day, setDay] = useState(initialDate);
  /** Shown inside the calendar, which covers the app's usual messages. */
  const [problem, setProblem] = useState<string>();
  const select = (chosen: Date) => {
    setDay(chosen);
    setProblem(undefined);
  };
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={closeCalendar}>
      <View style={styles.scrim}>
        <View
          role="dialog"
          aria-modal
          aria-label={translate('DRAFT_ORDER.DEADLINE')}
          style={[styles.box, baseStyles.bgUI7]}
        >
          <MonthCalendar
            selected={day}
            earliest={earliestDeadline(5)}
            latest={latestDeadline()}
            select={select}
          />
          {problem && (
            <AppText center tone="danger" accessibilityRole="alert">
              {problem}
            </AppText>
          )}
          <View style={styles.buttons}>
            <TextButton text={translate('DRAFT_ORDER.CANCEL_CALENDAR')} press={closeCalendar} />
            <TextButton
              isMain
              text={translate('DRAFT_ORDER.SET')}
              press={() => setProblem(changeDeadline(day))}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

interface TextButtonProps {
  text: string;
  isMain?: boolean;
  press: () => void;
}

function TextButton({ text, isMain = false, press }: TextButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <AppText weight="semibold" tone={isMain ? 'primary' : 'second'}>
        {text}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scrim: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: { width: '80%', minWidth: 296, maxWidth: 400, padding: 8, borderRadius: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: { minWidth: 80, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
