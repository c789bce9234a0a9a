import { refuse } from '../../server/refusal';

const HOUR_MS = 3_600_000;
const LEAST_MS = 3 * HOUR_MS;
const MOST_MS = 180 * 24 * HOUR_MS;

/** Allows for the time that a request takes. */
const GRACE_MS = 30_000;

/** Refuses a deadline that leaves the writers too little time. */
export function checkDeadline(deadline: string): void {
  if (Date.parse(deadline) < Date.now() + LEAST_MS - GRACE_MS) {
    refuse('deadline_passed', 'The deadline must be at least 3 hours from now.');
  }
}

/** Phones send whole seconds. */
const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000);

/** Refuses an extension that is earlier than the current deadline or too far away. */
export function checkExtension(deadline: string, former: string): void {
  checkDeadline(deadline);
  if (toSecond(deadline) < toSecond(former)) {
    refuse('deadline_too_early', 'The new deadline cannot be earlier than the present one.');
  }
  if (Date.parse(deadline) >= Date.now() + MOST_MS) {
    refuse('deadline_too_late', 'The deadline cannot be more than 180 days from now.');
  }
}
