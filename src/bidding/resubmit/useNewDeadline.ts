import { useState } from 'react';
import { showProblem } from '@/core/failures/errorHandler';
import {
  deadlineProblem,
  earliestDeadline,
  isTooLate,
  isTooSoon,
  toFiveMinutes,
} from '@/core/orders/deadlines';

/** A deadline that has come too close moves to the nearest time that a writer can keep. */
export function useNewDeadline(former: string) {
  const [state, setState] = useState(() => {
    const isMoved = isTooSoon(former);
    // Rounded to five minutes, like the times of the picker.
    const deadline = isMoved ? toFiveMinutes(earliestDeadline(5)) : new Date(former);
    return { deadline, isMoved };
  });

  const choose = (date?: Date | null) => {
    if (!date) return;
    // The proposed time is accepted even if it has come too close since: it is moved on when sent.
    const isProposed = date >= state.deadline && !isTooLate(date);
    const message = isProposed ? undefined : deadlineProblem(date);
    if (message) showProblem(message);
    else setState({ deadline: date, isMoved: false });
  };
  return { ...state, choose };
}
