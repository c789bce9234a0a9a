import dayjs from 'dayjs';
import {
  allowedDeadline,
  earliestDeadline,
  isTooLate,
  isTooSoon,
  latestDeadline,
} from '@/core/orders/deadlines';
import { translate } from '@/core/texts';

/** A day of the calendar, or a moment of the time picker. */
export type Pick = { day: Date } | { time: Date };

/**
 * The deadline for a chosen day or time; undefined when it is too far ahead. A day gets the time of
 * the former deadline, with its minutes only if `isFirst`. A deadline that is too soon is moved to
 * the earliest possible one, rounded up to five minutes if `isFirst`. The first step of the wizard
 * sets `isFirst`.
 */
export function pickedDeadline(pick: Pick, shown: Date, isFirst: boolean, now = new Date()) {
  const chosen =
    'time' in pick
      ? pick.time
      : dayjs(pick.day)
          .hour(shown.getHours())
          .minute(isFirst ? shown.getMinutes() : 0)
          .startOf('minute')
          .toDate();
  if (isTooLate(chosen, now)) return undefined;
  const isMoved = isTooSoon(chosen, now);
  if (!isMoved) return { deadline: chosen, isMoved };
  const earliest = dayjs(earliestDeadline(1, now)).startOf('second').toDate();
  return { deadline: isFirst ? allowedDeadline(chosen, now) : earliest, isMoved };
}

/** Why the order cannot be placed with the deadline that it has; nothing when it can. */
export function deadlineComplaint(deadline = '') {
  if (Date.parse(deadline) > +latestDeadline()) {
    return translate('DRAFT_ORDER.DEADLINE_CAN_NOT_GREATER');
  }
  const isKept = deadline !== '' && !isTooSoon(deadline);
  return isKept ? undefined : translate('DRAFT_ORDER.DEADLINE_HAS_PASSED');
}
