import dayjs from 'dayjs';
import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';

const LEAST_HOURS = 3;
const MOST_DAYS = 180;

const earliest = () => dayjs().add(LEAST_HOURS, 'hour');

/** A deadline that has come too close moves to the nearest time that a writer can keep. */
export function useNewDeadline(former: string) {
  const [state, setState] = useState(() => {
    const isMoved = !dayjs(former).isAfter(earliest());
    return { deadline: isMoved ? earliest().toDate() : new Date(former), isMoved };
  });

  const choose = (date?: Date | null) => {
    if (!date) return;
    const chosen = dayjs(date);
    const complaint = chosen.isBefore(earliest())
      ? 'Deadline has passed'
      : !chosen.isBefore(dayjs().add(MOST_DAYS, 'day')) &&
        'Deadline can not be greater then 180 days';
    if (complaint) handleError({ message: complaint });
    setState(({ deadline }) => ({ deadline: complaint ? deadline : date, isMoved: false }));
  };
  return { ...state, choose };
}
