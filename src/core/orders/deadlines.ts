import { showFlash } from '../failures/flash';
import { accountDate } from '../profile/accountDate';
import { translate } from '../texts';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const FIVE_MINUTES_MS = 5 * MINUTE_MS;

/** The server takes deadlines from three hours up to 180 days ahead. */
const LEAST_MS = 3 * HOUR_MS;
const MOST_MS = 180 * 24 * HOUR_MS;

type Moment = Date | string;

const timeOf = (moment: Moment) => +new Date(moment);

/** The earliest deadline, plus some minutes for what is still to be done before it is sent. */
export const earliestDeadline = (spareMinutes = 0, now = new Date()) =>
  new Date(+now + LEAST_MS + spareMinutes * MINUTE_MS);

export const latestDeadline = (now = new Date()) => new Date(+now + MOST_MS);

export const isTooSoon = (deadline: Moment, now = new Date()) =>
  timeOf(deadline) < +earliestDeadline(0, now);

export const hasPassed = (moment?: Moment | null, now = new Date()) =>
  Boolean(moment && timeOf(moment) < +now);

export const isTooLate = (deadline: Moment, now = new Date()) =>
  timeOf(deadline) >= +latestDeadline(now);

/** Why an order cannot get this deadline in place of its present one; nothing when it can. */
export function deadlineProblem(chosen: Date, present?: string, now = new Date()) {
  if (isTooSoon(chosen, now)) return translate('DRAFT_ORDER.DEADLINE_HAS_PASSED');
  if (present && +chosen < Date.parse(present)) {
    return 'Deadline can not be less then order deadline';
  }
  return isTooLate(chosen, now) ? translate('DRAFT_ORDER.DEADLINE_CAN_NOT_GREATER') : undefined;
}

/** UTC to the second. */
export const onTheWire = (deadline: Moment) => `${new Date(deadline).toISOString().slice(0, 19)}Z`;

/** Rounds the minutes up to a multiple of five and drops the seconds. */
export function toFiveMinutes(date: Date) {
  const minutes = Math.floor(+date / MINUTE_MS) * MINUTE_MS;
  return new Date(Math.ceil(minutes / FIVE_MINUTES_MS) * FIVE_MINUTES_MS);
}

/** Postpones a chosen deadline that is too soon. Returns nothing for one that is too late. */
export function allowedDeadline(chosen: Date, now = new Date()) {
  if (isTooSoon(chosen, now)) return toFiveMinutes(earliestDeadline(5, now));
  return isTooLate(chosen, now) ? undefined : chosen;
}

/**
 * Returns a deadline with which an order can be placed. One that has come too close is postponed,
 * and a message names the new one.
 */
export function postponeIfTooSoon(deadline?: string) {
  if (deadline && !isTooSoon(deadline)) return deadline;
  // A minute to spare for the request itself.
  const postponed = earliestDeadline(1).toISOString();
  showFlash(`Your deadline has been moved to ${accountDate(postponed)}`, 'info');
  return postponed;
}
