import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { deadlineProblem, earliestDeadline, isTooSoon } from '@/core/orders/deadlines';

/** A deadline that has come too close moves to the nearest time that a writer can keep. */
export function useNewDeadline(former: string) {
  const [state, setState] = useState(() => {
    const isMoved = isTooSoon(former);
    return { deadline: isMoved ? earliestDeadline() : new Date(former), isMoved };
  });

  const choose = (date?: Date | null) => {
    if (!date) return;
    const message = deadlineProblem(date);
    if (message) handleError({ message });
    setState(({ deadline }) => ({ deadline: message ? deadline : date, isMoved: false }));
  };
  return { ...state, choose };
}
