import dayjs from 'dayjs';
import Calendar from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import { useState } from 'react';
import { showProblem } from '@/core/failures/errorHandler';
import { onTheWire } from '@/core/orders/deadlines';
import { clockFormat } from '@/core/profile/accountDate';
import { translate } from '@/core/texts';
import { DatePickerSheet } from '@/ui/pickers/date/DatePickerSheet';
import { StepRow } from '../kit/StepRow';
import { sendWizardEvent } from '../model/wizardTracking';
import { DeadlineCalendar } from './DeadlineCalendar';
import { deadlineComplaint, type Pick, pickedDeadline } from './pickedDeadline';

interface DeadlineRowsProps {
  deadline?: string | null;
  /** Why the server does not take it. */
  refusal?: string;
  change: (deadline: string) => void;
  /** How a choice is rounded and moved; see `pickedDeadline`. */
  isFirst: boolean;
  /** How analytics call the screen. */
  screen_name: string;
  /** Whether analytics get the number of days until the deadline. */
  countsDays: boolean;
}

/** The day and the time until which the paper is needed. */
export function DeadlineRows({
  deadline,
  refusal,
  change,
  isFirst,
  screen_name,
  countsDays,
}: DeadlineRowsProps) {
  const [opened, setOpened] = useState<'day' | 'time'>();
  const close = () => setOpened(undefined);
  const shown = deadline ? new Date(deadline) : new Date();
  const isInvalid = Boolean(deadline && deadlineComplaint(deadline));
  const textOf = (format: string) => (deadline ? dayjs(deadline).format(format) : undefined);

  /** Takes a choice, or answers why it cannot. */
  const take = (pick: Pick) => {
    const picked = pickedDeadline(pick, shown, isFirst);
    if (!picked?.deadline) return translate('DRAFT_ORDER.DEADLINE_CAN_NOT_GREATER');
    // The time picker closes by itself.
    if ('day' in pick) close();
    change(onTheWire(picked.deadline));
    if (picked.isMoved) return undefined;
    const days = 'day' in pick ? dayjs(pick.day).startOf('day').diff(dayjs(), 'day') : 0;
    sendWizardEvent('of_deadline', { screen_name, ...(countsDays && { deadline: String(days) }) });
    return undefined;
  };

  return (
    <>
      <StepRow
        butName={translate('DRAFT_ORDER.DEADLINE')}
        title={textOf('MMM DD, YYYY')}
        invalid={isInvalid}
        refusal={refusal}
        rightIcon={Calendar}
        onPress={() => setOpened('day')}
      />
      <StepRow
        butName={translate('DRAFT_ORDER.TIME')}
        title={textOf(clockFormat())}
        invalid={isInvalid}
        rightIcon={Clock}
        onPress={() => setOpened('time')}
      />
      {opened === 'day' && (
        <DeadlineCalendar
          initialDate={shown}
          changeDeadline={(day) => take({ day })}
          closeCalendar={close}
        />
      )}
      {opened === 'time' && (
        <DatePickerSheet
          mode="time"
          dateValue={shown}
          changeValue={(time) => {
            const message = take({ time });
            if (message) showProblem(message);
          }}
          closeModal={close}
        />
      )}
    </>
  );
}
